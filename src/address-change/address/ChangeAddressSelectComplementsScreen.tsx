/*
 * Walks the customer down the tree of complements, one level at a time, until each opened level
 * has an answer. Only `choices`, the typed text and the edited level are stored; the visible
 * levels and the final complements are worked out from them at every render. Confirming opens a
 * dialog, whose primary button calls `check` and goes on to loading. A building without a tree
 * skips all this, and a link leads out for those who cannot find their complement.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/navigation';
import { tagFlows } from '@/core/navigation/routesNames';
import { useWhenShown } from '@/core/navigation/useWhenShown';
import { useAnalytics, useTheme } from '@/hooks';
import { ButtonHyperLink, ButtonPrimary } from '@/ui/atoms/buttons';
import { SimpleText } from '@/ui/atoms/texts';
import { TemplateOrganism } from '@/ui/frames/TemplateOrganism';
import { DropDown } from '@/ui/inputs/DropDown';
import { SimpleTextInput } from '@/ui/inputs/SimpleTextInput';
import { OptionRow, OptionSheet } from '@/ui/sheets/OptionSheet';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';

import { showComplementNotFound } from '../results/showResult';
import { StepTemplate } from '../steps/StepTemplate';
import * as tags from './complementTags';
import { type Choice, chosenComplements, displayText, levelsOf } from './complementTree';
import { ConfirmAddressDialogOrganism } from './ConfirmAddressDialogOrganism';

/**
 * "custom" is a plain string without placeholder or value, so it needs its own text before
 * `displayText` may be called.
 */
const textOf = (choice: Choice) =>
  choice === 'custom' ? texts.getDidNotFindMyComplementText() : displayText(choice);

/** Block, floor, flat: one drop-down for each level of what the company knows of the building. */
export function ChangeAddressSelectComplementsScreen({
  navigation,
  route,
}: ScreenProps<'ChangeAddressSelectComplements'>) {
  const { address } = route.params.result;
  const { addressId, number, complements: tree = [] } = address;
  const analytics = useAnalytics();
  const { green } = useTheme().theme.colors;
  const optionSheet = useRef<SheetRef>(null);
  const confirmSheet = useRef<SheetRef>(null);
  const [choices, setChoices] = useState<Choice[]>([]);
  const [freeText, setFreeText] = useState('');
  /** The level whose options the sheet offers. */
  const [edited, setEdited] = useState(0);
  // A choice opens the level below it. With block A chosen and flats under it there are two
  // levels, the second without a selection; a flat without children adds no third.
  const levels = levelsOf(tree, choices);
  // Stays undefined until every level is answered, which keeps the confirm button disabled. A
  // typed answer borrows the type of the first option of its level: "12 fundos" among options of
  // type "AP" becomes type "AP", value "12 fundos".
  const chosen = chosenComplements(levels, freeText);

  // Hooks must run in the same order at each render, so this one has to stand above the early
  // return.
  useWhenShown(() => {
    analytics.changeScreen('inclua_detalhes_pra_localizacao_endereco', tagFlows.changeAddress);
    // With nothing to choose the screen gives up its place, so that the way back does not end here.
    if (tree.length === 0)
      navigation.replace('ChangeAddressLoading', { addressId, complements: [], number });
  });
  // Keeps the drop-downs and buttons from being drawn before the loading step takes over.
  if (tree.length === 0) return <TemplateOrganism />;

  function choose(choice: Choice) {
    // Everything below the edited level is dropped, since it belonged to the old branch: with
    // block A and flat 101 chosen, picking block B at level 0 leaves only block B. As "custom"
    // opens no further level, it can only be the last choice, and one free text is enough.
    setChoices([...choices.slice(0, edited), choice]);
    setFreeText('');
    tags.tagClickSelectComplements(edited + 1);
  }

  function check() {
    tags.tagClickConfirmAddress();
    // The button that opens the dialog is disabled without `chosen`; the check also lets the type
    // narrow for the lines below.
    if (!chosen) return;
    const { complements } = chosen;
    navigation.navigate('ChangeAddressLoading', { addressId, complements, number });
  }

  return (
    <>
      <StepTemplate
        title={texts.getSelectComplementsText()}
        buttons={
          <>
            <ButtonPrimary
              title={texts.getConfirmText()}
              testID="confirmComplementsButton"
              tagId="btn_continuar"
              disabled={!chosen}
              onPress={() => confirmSheet.current?.open()}
            />
            <ButtonHyperLink
              title={texts.getNotFoundComplementText()}
              tagId="btn_nao_encontrei_meu_complemento"
              onPress={() => showComplementNotFound(navigation, analytics)}
            />
          </>
        }
      >
        {levels.map(({ selection }, index) => {
          // Levels count from 0 in the state and from 1 in the labels, test ids and tags.
          const label = texts.getComplementText({ n: index + 1 });
          return (
            <View key={label} role="group" aria-label={label} style={styles.level}>
              <SimpleText
                textContent={label}
                fontFamily={fontFamily.openSansSemiBold}
                fontSize={16}
              />
              <DropDown
                testID={`changeAddressDropDown${index + 1}`}
                preselected={selection === undefined ? undefined : textOf(selection)}
                onPressHeader={() => {
                  // One sheet serves all levels and takes its options from `levels[edited]`, so
                  // the level is set together with opening it.
                  setEdited(index);
                  optionSheet.current?.open();
                }}
              />
            </View>
          );
        })}
        {choices.includes('custom') && (
          <SimpleTextInput
            hint={texts.getAdditionalInformationText()}
            inputTestID="extraComplementInput"
            multiline
            inputContainerStyle={styles.lines}
            inputValue={freeText}
            onChangeText={setFreeText}
          />
        )}
      </StepTemplate>
      <OptionSheet
        refRBSheet={optionSheet}
        label={texts.getComplementText({ n: edited + 1 })}
        options={levels[edited]?.options ?? []}
        textOf={displayText}
        onChoose={choose}
        footer={
          <OptionRow
            title={textOf('custom')}
            testID="didNotFindComplementDropDown"
            color={green}
            onPress={() => optionSheet.current?.close() && choose('custom')}
          />
        }
      />
      <ConfirmAddressDialogOrganism
        refRBSheet={confirmSheet}
        item={address}
        formatedComplements={chosen?.formatedComplements ?? ''}
        onOpen={tags.tagClickVisualizeConfirmBottomSheet}
        onPressPrimary={check}
        onPressSecondary={tags.tagClickChangeAddress}
      />
    </>
  );
}

const styles = StyleSheet.create({
  level: { gap: 8 },
  lines: { paddingVertical: 8 },
});

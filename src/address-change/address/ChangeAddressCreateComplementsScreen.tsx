/*
 * Collects up to three complements by hand, each a kind chosen from a sheet and a typed value, or
 * the statement that there are none. The rows live in one array, and a single option sheet serves
 * them all by way of `edited`. The confirm button only opens a dialog that shows the address with
 * its complements; the dialog's primary button then goes on to the loading step with the address
 * id and the rows.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { capitalizeFirstLetter } from '@/core/format/text';
import { navigateAndClearStack, type ScreenProps } from '@/core/navigation/navigation';
import type { AddressComplement } from '@/core/store/records';
import { useAnalytics } from '@/hooks';
import { ButtonPrimary } from '@/ui/atoms/buttons';
import { LinkWithIconV2 } from '@/ui/atoms/links';
import { TextCheckBox } from '@/ui/atoms/TextCheckBox';
import { AddressCard } from '@/ui/contracts/AddressCard';
import { Icon } from '@/ui/icons/Icon';
import { DropDown } from '@/ui/inputs/DropDown';
import { SimpleTextInput } from '@/ui/inputs/SimpleTextInput';
import { OptionSheet } from '@/ui/sheets/OptionSheet';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

import { StepTemplate } from '../steps/StepTemplate';
import { ConfirmAddressDialogOrganism } from './ConfirmAddressDialogOrganism';
import { formatAddress } from './formatAddress';

/**
 * At this length the link that adds a row is no longer drawn.
 */
const MAX_ROWS = 3;
/**
 * The first row and each added one start as this same object. `change` copies a row before
 * altering it, so the shared object stays blank; writing to a row directly would fill the later
 * ones too.
 */
const emptyRow: AddressComplement = { type: '', value: '' };
const sheetTag = 'modal_confirme_endereco';
/** The tags of the first row carry no number. */
const tagOfRow = (tag: string, index: number) => (index === 0 ? tag : `${tag}${index + 1}`);

/** Where the company knows no flats of a house, the customer names the kind of each complement and types it. */
export function ChangeAddressCreateComplementsScreen({
  navigation,
  route,
}: ScreenProps<'ChangeAddressCreateComplements'>) {
  const { address } = route.params.result;
  // Kinds with a missing or empty description drop out, since `flatMap` flattens the `[]` to
  // nothing: `[{ description: 'casa' }, {}]` gives `['casa']`.
  const kinds = (address.manualComplements ?? []).flatMap(({ description }) => description || []);
  const { tagClick, tagFill } = useAnalytics();
  const optionSheet = useRef<SheetRef>(null);
  const confirmSheet = useRef<SheetRef>(null);
  const [rows, setRows] = useState([emptyRow]);
  const [hasNone, setHasNone] = useState(false);
  /** The row whose kind the sheet offers. */
  const [edited, setEdited] = useState(0);

  // The first chosen kind brings up the text fields of all rows and removes the check box for an
  // address without complements.
  const hasKind = rows.some(({ type }) => type !== '');
  // One blank is enough to make this false. After a full first row the link appears; pressing it
  // adds an empty row, which hides the link and disables the confirm button until that row has a
  // kind and a value.
  const isComplete = rows.every(({ type, value }) => type !== '' && value !== '');
  const complements = hasNone ? [] : rows;
  // The updater works on the latest rows rather than those of the render that made the handler,
  // and every row but the changed one keeps its object.
  const change = (index: number, changed: Partial<AddressComplement>) =>
    setRows((all) => all.map((row, other) => (other === index ? { ...row, ...changed } : row)));

  // The position can serve as the key because rows are only appended, never moved or removed.
  const drawRow = ({ type, value }: AddressComplement, index: number) => (
    <View key={index} style={styles.row}>
      <DropDown
        testID={`changeAddressDropDown${index + 1}`}
        placeholder={texts.getComplementText({ n: index + 1 })}
        label={texts.getComplementText({ n: '' })}
        preselected={type}
        onPressHeader={() => {
          // While the box is ticked the drop-downs do not react, so no kind can be picked that
          // would contradict it.
          if (hasNone) return;
          // The sheet's label and its `onChoose` both read `edited`, so the row has to be noted as
          // the sheet opens.
          setEdited(index);
          optionSheet.current?.open();
        }}
      />
      {hasKind && (
        <SimpleTextInput
          hint={`${texts.getWriteYourComplementText()} ${index + 1}`}
          inputTestID={`extraComplementInput${index + 1}`}
          inputValue={value}
          onChangeText={(text) => change(index, { value: text })}
          onBlur={() => tagFill(tagOfRow('campo_detalhes_complemento', index))}
          containerErrorMessageStyles={styles.noErrorLine}
        />
      )}
    </View>
  );

  // In the dialog each row reads as kind and value, joined by a bar: "casa 2 | fundos 1". With the
  // box ticked the list is empty and so is that text.
  return (
    <>
      <StepTemplate
        title={texts.getSelectComplementsText()}
        titleFontSize={20}
        buttons={
          <ButtonPrimary
            title={texts.getConfirmText()}
            testID="confirmComplementsButton"
            tagId="btn_confirmar"
            disabled={!hasNone && !isComplete}
            onPress={() => confirmSheet.current?.open()}
          />
        }
      >
        <AddressCard
          item={address}
          {...formatAddress(address)}
          marginBottom={0}
          paddingHorizontal={0}
        />
        {rows.map(drawRow)}
        {isComplete && rows.length < MAX_ROWS && (
          <LinkWithIconV2
            title={texts.getAddressComplementText()}
            leftIcon={<Icon name="plus-circle" width={18} />}
            tagId="btn_adicionar_complemento"
            containerStyle={styles.add}
            onPress={() => setRows([...rows, emptyRow])}
          />
        )}
        {!hasKind && (
          <TextCheckBox
            isBoxFirst
            checkBoxStyle={{ borderWidth: 1 }}
            text={texts.getAddressWithoutComplementsText()}
            selected={hasNone}
            onPress={() => {
              // `hasNone` still holds the old value here, so only ticking the box is reported, not
              // clearing it.
              if (!hasNone) tagClick('btn_endereco_sem_complemento');
              setHasNone(!hasNone);
            }}
          />
        )}
      </StepTemplate>
      <OptionSheet
        refRBSheet={optionSheet}
        label={texts.getComplementText({ n: edited + 1 })}
        options={kinds}
        textOf={(kind) => capitalizeFirstLetter(kind) ?? ''}
        onChoose={(type) => {
          tagFill(tagOfRow('campo_complemento', edited));
          change(edited, { type });
        }}
      />
      <ConfirmAddressDialogOrganism
        refRBSheet={confirmSheet}
        item={address}
        formatedComplements={complements.map(({ type, value }) => `${type} ${value}`).join(' | ')}
        tagId={sheetTag}
        primaryButtonTagId={`${sheetTag}_btn_confirmar_endereco`}
        secondaryButtonTagId={`${sheetTag}_btn_alterar`}
        onPressPrimary={() =>
          navigateAndClearStack(navigation, 'ChangeAddressLoading', {
            addressId: address.addressId,
            complements,
          })
        }
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { gap: 8 },
  noErrorLine: { minHeight: 0 },
  add: { minHeight: 44 },
});

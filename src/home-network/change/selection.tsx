/*
 * Draws the controls with which networks are chosen for a change: a heading with a box for all of
 * them, and the single control beside each network. Neither component keeps state: the parent
 * passes in what is selected and gets the presses back through callbacks, so a press shows only
 * once the parent has passed new props.
 */
import { StyleSheet, View } from 'react-native';

import type { WifiNetwork } from '@/core/store/records';
import { DefaultCheckBox } from '@/ui/atoms/DefaultCheckBox';
import { RadioButtonCustom } from '@/ui/atoms/RadioButtonCustom';
import { Separator } from '@/ui/atoms/Separator';
import { MessageText, TitleText } from '@/ui/atoms/texts';
import { Touchable } from '@/ui/atoms/Touchable';
import { texts } from '@/ui/texts/texts';

import { keyOf, labelOf } from '../common/networkList';

/**
 * `hasList` false leaves the titles standing but drops the box and its separator, as there is
 * nothing to select yet.
 */
type HeadingProps = { hasList: boolean; isCheckAll: boolean; onSelectAll: () => void };

/** Stands above networks of which several can be chosen. */
export function SelectionHeading({ hasList, isCheckAll, onSelectAll }: HeadingProps) {
  // The label names what the next press will do, not the present state: once all are checked it
  // offers to clear them. One `onSelectAll` serves both directions, so the parent has to decide
  // from its own selection.
  const label = isCheckAll ? texts.getClearSelectionText() : texts.getSelectAllText();
  return (
    <View style={styles.heading}>
      <TitleText textContent={texts.getChooseYoursNetworksText()} fontSize={24} />
      <MessageText textContent={texts.getYouCanChangeAllNetworksAtOnceText()} />
      {hasList && (
        <View>
          <View style={styles.row}>
            <DefaultCheckBox
              testID="checkbox_select_all"
              aria-label={label}
              selected={isCheckAll}
              onPress={onSelectAll}
              style={styles.box}
            />
            <Touchable aria-hidden tabIndex={-1} tagId="btn_dispositivo" style={styles.label}>
              <MessageText textContent={label} />
            </Touchable>
          </View>
          <Separator />
        </View>
      )}
    </View>
  );
}

type ControlProps = {
  network: WifiNetwork;
  isOneOfMany: boolean;
  selected: boolean;
  onPress: () => void;
};

/**
 * Both forms take their test id from `wifiIndex` and their spoken label from name and band, so two
 * bands with one `ssid` stay apart: index 3 gives `checkbox_3` or `radio_button_3`. In the radio
 * form the touchable carries role, state and press, while the inner button only shows the
 * selection.
 */
export const SelectionControl = ({ network, isOneOfMany, selected, onPress }: ControlProps) =>
  isOneOfMany ? (
    <DefaultCheckBox
      testID={`checkbox_${keyOf(network)}`}
      aria-label={labelOf(network)}
      selected={selected}
      onPress={onPress}
      style={styles.box}
    />
  ) : (
    <Touchable
      role="radio"
      testID={`radio_button_${keyOf(network)}`}
      aria-label={labelOf(network)}
      aria-checked={selected}
      onPress={onPress}
      style={styles.radio}
    >
      <RadioButtonCustom selected={selected} />
    </Touchable>
  );

const styles = StyleSheet.create({
  heading: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1, paddingVertical: 12 },
  box: { marginRight: 16 },
  radio: { paddingVertical: 12, paddingRight: 16 },
});

/*
 * Shows networks as an accordion, each header with name, band and device count, and the list of
 * devices that can stand in an opened row. `NetworkRows` leaves body and control to its caller, so
 * different screens can share the headers. `ConnectedDevices` is separate for that reason: a
 * caller puts it into the body it passes.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTextScale } from '@/core/platform/textScale';
import type { ListedNetwork } from '@/core/store/networkDevicesSlice';
import type { WifiNetwork } from '@/core/store/records';
import { Accordion, TurningArrow } from '@/ui/atoms/Accordion';
import { Tag } from '@/ui/atoms/Tag';
import { MessageText, SimpleText, SubtitleText } from '@/ui/atoms/texts';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { useTheme } from '@/ui/theme/theme';

import { deviceCountOf, keyOf, labelOf } from './networkList';

type Props = {
  /**
   * Null, as `selectNetworks` gives for another contract, is shown like an empty list.
   */
  networks: ListedNetwork[] | null;
  body: (network: ListedNetwork) => ReactNode;
  control?: (network: ListedNetwork) => ReactNode;
  onPressHeader?: () => void;
  /** Says so where the password has been changed. */
  marksChanged?: boolean;
};

/**
 * `deviceCount` goes before the length of `devices`; with neither of them the text is made for 0.
 */
const countText = (network: WifiNetwork) =>
  texts.getDevicesText({ devices: deviceCountOf(network) });

/** The modem's networks; each opens to show what is connected to it. */
export function NetworkRows({ networks, marksChanged = false, ...rows }: Props) {
  // `rows` hands `body`, `control` and `onPressHeader` on untouched. The header gets `isReseted`
  // only where `marksChanged` is set, so a network changed earlier looks ordinary on other
  // screens.
  return (
    <Accordion
      {...rows}
      items={networks ?? []}
      keyOf={keyOf}
      header={(network, expanded) => (
        <HeaderListNetwork
          network={network}
          expanded={expanded}
          isReseted={marksChanged && network.isReseted}
        />
      )}
    />
  );
}

/**
 * `isReseted` is the prop, already combined with `marksChanged`; reading it from `network` instead
 * would show the mark on screens that did not ask for it. A marked header has the check in place
 * of the turning arrow.
 */
function HeaderListNetwork(props: { network: WifiNetwork; expanded: boolean; isReseted: boolean }) {
  // The hook has to stay the first operand below: behind `isReseted &&` it would be skipped in
  // some renders, which React forbids. A scale of 1.3 still keeps one line; 1.4 stacks a marked
  // header, but not an unmarked one.
  const { network, expanded, isReseted } = props;
  // In large type the mark would leave the name no room.
  const isStacked = useTextScale() > 1.3 && isReseted;
  const { colors } = useTheme().theme;
  return (
    <View style={[styles.row, styles.header, isStacked && styles.stacked]}>
      <View style={[styles.names, !isStacked && styles.fill]}>
        <SubtitleText textContent={labelOf(network)} />
        {deviceCountOf(network) > 0 ? (
          <Tag text={countText(network)} color={colors.green4} style={styles.pill} />
        ) : (
          <SimpleText
            textContent={countText(network)}
            fontSize={14}
            fontFamily={fontFamily.openSansSemiBold}
          />
        )}
      </View>
      {isReseted ? (
        <View style={styles.mark}>
          <SimpleText
            textContent={texts.getChangedText()}
            fontSize={16}
            fontFamily={fontFamily.openSansBold}
            color={colors.green}
          />
          <Icon name="check" width={25} style={{ color: colors.green }} />
        </View>
      ) : (
        <TurningArrow up={expanded} />
      )}
    </View>
  );
}

type DevicesProps = {
  devices?: WifiNetwork['devices'];
  /** For devices that name none. */
  defaultIcon?: IconName;
};

/**
 * A missing list is treated like an empty one, and both show the notice instead of rows. An empty
 * `icon` falls back to `defaultIcon`; if that is missing too, the row starts with the text.
 */
export function ConnectedDevices({ devices = [], defaultIcon }: DevicesProps) {
  const { colors, separator } = useTheme().theme;
  if (devices.length === 0)
    return <AlertMessage text={texts.getNoDevicesConnectedToTheNetworkText()} />;
  // Two devices may be alike in everything but their place in the list.
  const placed = devices.map((device, place) => ({
    ...device,
    place,
    icon: device.icon || defaultIcon,
  }));
  // The place can serve as key because the rows hold no state of their own. `accessible` makes
  // each row one stop for a screen reader, with name and brand read together.
  return placed.map(({ place, icon, deviceName, deviceBrand }) => (
    <View
      key={place}
      accessible
      style={[styles.row, styles.device, { borderColor: separator.background }]}
    >
      {icon && <Icon name={icon} />}
      <View style={styles.fill}>
        <MessageText textContent={deviceName} />
        <SimpleText textContent={deviceBrand} fontSize={14} color={colors.gray_text} />
      </View>
    </View>
  ));
}

function AlertMessage({ text }: { text: string }) {
  const { colors } = useTheme().theme;
  return (
    <View style={styles.alert}>
      <Icon name="error-outline" width={48} style={{ color: colors.warning }} />
      <SimpleText textContent={text} fontSize={14} color={colors.gray_text} textAlign="center" />
    </View>
  );
}

/**
 * `stacked` comes after `row` in the header's style array, so its direction and alignment win. The
 * names then also lose `fill`, which in a column would stretch them in height instead of width.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  header: { paddingVertical: 16 },
  stacked: { flexDirection: 'column', alignItems: 'stretch' },
  names: { gap: 6 },
  pill: { paddingHorizontal: 12, paddingVertical: 4 },
  mark: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  device: { paddingVertical: 12, paddingHorizontal: 8, borderBottomWidth: 1 },
  alert: { alignItems: 'center', gap: 8, paddingVertical: 12 },
});

import { StyleSheet, Text, View } from 'react-native';

import { Icon, UnavailableAddress } from '../icons/Icon';
import { texts } from '../texts/texts';
import { fontFamily } from '../theme/fonts';
import { useTheme } from '../theme/theme';
import { pxToDp } from './pxToDp';

type Props = {
  /** Without a street, or with "-" for one, the address is unavailable. */
  item: { streetName?: string | null };
  formatedComplements?: string;
  addressLineTwo?: string;
  addressLineThree?: string;
  backgroundColor?: string;
  marginBottom?: number;
  paddingHorizontal?: number;
};

export function AddressCard({ item: { streetName }, marginBottom = 32, ...props }: Props) {
  const { colors, defaultBackground } = useTheme().theme;
  const { backgroundColor = defaultBackground, paddingHorizontal = 24 } = props;
  const isAvailable = Boolean(streetName) && streetName !== '-';
  const lines = isAvailable
    ? [props.formatedComplements, props.addressLineTwo, props.addressLineThree]
    : [texts.getInstallationAddressTemporarilyUnavailableText()];
  return (
    <View style={[styles.card, { backgroundColor, marginBottom, paddingHorizontal }]}>
      {isAvailable ? (
        <Icon name="map-pin" style={{ color: colors.green }} />
      ) : (
        <UnavailableAddress style={{ color: colors.gray_mid_accent }} />
      )}
      <View style={styles.lines}>
        {/* Their sizes have the system's text size in them already, and stay readable on a small phone. */}
        {isAvailable && (
          <Text
            allowFontScaling={false}
            style={[
              styles.street,
              { fontSize: Math.max(16, pxToDp(16)), color: colors.light_gray_2 },
            ]}
          >
            {streetName}
          </Text>
        )}
        {lines.filter(Boolean).map((line) => (
          <Text
            key={line}
            allowFontScaling={false}
            style={[
              styles.line,
              { fontSize: Math.max(12, pxToDp(12)), color: colors.gray_mid_accent },
            ]}
          >
            {line}
          </Text>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 16,
    borderRadius: 6,
  },
  lines: { flex: 1 },
  street: { fontFamily: fontFamily.simplonRegular },
  line: { fontFamily: fontFamily.simplonMedium, marginTop: 2 },
});

/*
 * Puts the caller's styled text into an alert box with a blue icon and background. The text turns
 * blue too, because the colour is spread in after defaultSimplon and so wins over a colour that
 * style may carry.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { AlertSimple } from '@/ui/atoms/AlertSimple';
import { StyleTextV2, useTextStyles } from '@/ui/atoms/StyleTextV2';
import { RoundedInfo } from '@/ui/icons/Icon';
import { useTheme } from '@/ui/theme/theme';

/** A blue card with something that is good to know. */
export function PlanNotice({ content }: Pick<ComponentProps<typeof StyleTextV2>, 'content'>) {
  const { blue_dark: color, blue_light_bg: backgroundColor } = useTheme().theme.colors;
  const { defaultSimplon } = useTextStyles();
  return (
    <View style={{ marginVertical: 16 }}>
      <AlertSimple backgroundColor={backgroundColor} icon={<RoundedInfo style={{ color }} />}>
        <StyleTextV2 content={content} rootStyle={{ ...defaultSimplon, color }} />
      </AlertSimple>
    </View>
  );
}

import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Separator } from '@/ui/atoms/Separator';
import { TitleText } from '@/ui/atoms/texts';
import { fontFamily } from '@/ui/theme/fonts';

type Props = {
  title: string;
  titleSize?: number;
  /** Stands under the title. */
  note?: ReactNode;
  /** The tiles. */
  children: ReactNode;
};

/** Tiles under a title, with a line between each two. */
export const ProfileSection = ({ title, titleSize = 20, note, children }: Props) => (
  <View style={styles.section}>
    <TitleText textContent={title} fontSize={titleSize} fontFamily={fontFamily.simplonBold} />
    {note}
    <View>
      {Children.map(children, (tile, place) => (
        <>
          {place > 0 && <Separator />}
          <View style={styles.tile}>{tile}</View>
        </>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 8, paddingTop: 16 },
  tile: { minHeight: 56, justifyContent: 'center', paddingVertical: 12 },
});

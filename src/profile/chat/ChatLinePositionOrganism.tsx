import { StyleSheet } from 'react-native';

import { useAnnouncement } from '@/core/platform/announce';
import { ScrollArea } from '@/ui/atoms/ScrollArea';
import { MessageText, SimpleText, TitleText } from '@/ui/atoms/texts';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';

const bold = { fontFamily: fontFamily.openSansBold, textAlign: 'center' } as const;

/** The wait for an agent; 0 is no place in line. */
export function ChatLinePositionOrganism({ actualPosition = 0 }: { actualPosition?: number }) {
  const place = `${actualPosition}º`;
  const hasPlace = actualPosition !== 0;
  useAnnouncement(hasPlace && `${texts.getYourPlaceInLineText()} ${place}`);
  return (
    <ScrollArea aria-live="polite" contentContainerStyle={styles.wait}>
      <TitleText textContent={texts.getSoonWeWillAttendYouText()} fontSize={16} {...bold} />
      {hasPlace && (
        <>
          <MessageText textContent={texts.getYourPlaceInLineText()} textAlign="center" />
          <SimpleText textContent={place} fontSize={24} {...bold} />
        </>
      )}
    </ScrollArea>
  );
}

const styles = StyleSheet.create({
  wait: { flexGrow: 1, justifyContent: 'center', gap: 16, padding: 24 },
});

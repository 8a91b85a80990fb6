import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { goBackOrHome } from '@/core/navigation/exits';
import type { Navigation } from '@/core/navigation/navigation';
import { ScrollArea } from '@/ui/atoms/ScrollArea';
import { ActionBarWithIcon } from '@/ui/bars/actionBars';
import { Page } from '@/ui/frames/Page';

import { tagClickGoBack } from '../user/profileTags';

/** The frame of the forms that change a contact. */
export function UpdateUserInfoTemplate({ children }: { children: ReactNode }) {
  const navigation = useNavigation<Navigation>();
  const goBack = () => {
    goBackOrHome(navigation); // an alert leaves nothing below
    tagClickGoBack();
  };
  return (
    <Page>
      <ActionBarWithIcon onPressLeft={goBack} />
      {children}
    </Page>
  );
}

/** Fields that scroll, above buttons that stay in sight when the keyboard comes. */
export const Form = ({ children, buttons }: { children: ReactNode; buttons: ReactNode }) => (
  <>
    <ScrollArea contentContainerStyle={styles.fields}>{children}</ScrollArea>
    <View style={styles.buttons}>{buttons}</View>
  </>
);

const styles = StyleSheet.create({
  fields: { gap: 24 },
  buttons: { gap: 8, paddingTop: 12, paddingBottom: 24 },
});

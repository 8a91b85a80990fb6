import { StyleSheet, View } from 'react-native';

import { openDeviceDialer } from '@/core/contact/callCompany';
import { goBackOrHome } from '@/core/navigation/exits';
import type { RouteName, ScreenProps } from '@/core/navigation/navigation';
import { ButtonPrimary, ButtonSecondary } from '@/ui/atoms/buttons';
import { ScrollArea } from '@/ui/atoms/ScrollArea';
import { MessageText, TitleText } from '@/ui/atoms/texts';
import { ActionBarProfile } from '@/ui/bars/actionBars';
import { TemplateOrganism } from '@/ui/frames/TemplateOrganism';
import { texts } from '@/ui/texts/texts';

import { notBuiltYet, screensNotBuiltYet } from './notBuiltYet';

/** Says what will be here, and leads on: nobody is to be stuck on it. */
export function NotBuiltScreen({ navigation, route }: ScreenProps<RouteName>) {
  return (
    <TemplateOrganism>
      <ScrollArea contentContainerStyle={styles.body}>
        <ActionBarProfile />
        <TitleText
          textContent={
            { ...notBuiltYet, ...screensNotBuiltYet }[route.name] ?? texts.getTabSupportText()
          }
        />
        <MessageText textContent={texts.getTryAgainLatterOrCallZeltoText()} />
        <View style={styles.bottom}>
          <ButtonSecondary
            title={texts.getCallExpertText()}
            onPress={() => void openDeviceDialer()}
          />
          <ButtonPrimary title={texts.getBackText()} onPress={() => goBackOrHome(navigation)} />
        </View>
      </ScrollArea>
    </TemplateOrganism>
  );
}

const styles = StyleSheet.create({
  body: { flexGrow: 1, padding: 24, gap: 16 },
  bottom: { flexGrow: 1, justifyContent: 'flex-end', gap: 16 },
});

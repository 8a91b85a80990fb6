import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/navigation';
import { getDeviceInfos } from '@/core/platform/device';
import { useAuthentication, useTheme } from '@/hooks';
import { LinkWithIconV2 } from '@/ui/atoms/links';
import { ScrollArea } from '@/ui/atoms/ScrollArea';
import { Separator } from '@/ui/atoms/Separator';
import { SimpleText, TitleText } from '@/ui/atoms/texts';
import { TemplateOrganism } from '@/ui/frames/TemplateOrganism';
import { FullArrow } from '@/ui/icons/Icon';
import { DefaultDialogOrganism } from '@/ui/sheets/DefaultDialogOrganism';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';

import { MoreMenu } from './MoreMenu';
import { MoreScreenSkeleton } from './MoreScreenSkeleton';
import { useHistoryEntry } from './useHistoryEntry';

/** The last tab: the profile, whatever has no tab of its own, and the way out of the session. */
export function MoreScreen(props: ScreenProps<'MoreScreen'>) {
  const { userInfo, signOut, isLoading, isCancelled, error } = useAuthentication();
  const { open, retry, loading, errorSheet } = useHistoryEntry(props);
  const quitSheet = useRef<SheetRef>(null);

  return (
    <TemplateOrganism>
      {isLoading || isCancelled || error ? (
        <MoreScreenSkeleton />
      ) : (
        <ScrollArea showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
          <View>
            <TitleText
              textContent={userInfo?.isCompany ? userInfo.corporateName : userInfo?.nome}
              fontSize={24}
              fontFamily={fontFamily.simplonBold}
            />
            <LinkWithIconV2
              title={texts.getMyProfileNoWrapText({ puntuaction: '' })}
              rightIcon={<FullArrow />}
              testID="myProfileLink"
              tagId="btn_meu_perfil"
              onPress={() =>
                props.navigation.navigate('UserProfileStack', { screen: 'UserProfile' })
              }
              containerStyle={styles.link}
            />
          </View>
          <Separator />
          <MoreMenu openHistory={open} />
          <Separator />
          <LinkWithIconV2
            title={texts.getQuitText()}
            testID="quitLink"
            tagId="btn_sair"
            onPress={() => quitSheet.current?.open()}
            containerStyle={styles.link}
          />
          <Separator />
          <Footer />
        </ScrollArea>
      )}

      <DefaultDialogOrganism
        refRBSheet={quitSheet}
        height={300}
        tagId="modal_sair_do_app"
        title={texts.getQuitAppText()}
        titleFontSize={16}
        subTitle={texts.getQuitAppWarningText()}
        subTextFontSize={15}
        primaryButtonText={texts.getQuitText()}
        primaryButtonTagId="btn_sair_do_app"
        onPressPrimary={() => void signOut()}
      />
      <LoadingOverlay isVisible={loading} />
      <NetworkErrorDialogOrganism refRBSheet={errorSheet} onPressPrimary={retry} />
    </TemplateOrganism>
  );
}

function Footer() {
  const { loginProtocol } = useAuthentication();
  const { color } = useTheme().theme.text.message;
  const label = texts.getLoginProtocolText({ punctuation: ':' });
  return (
    <View style={styles.footer}>
      <SimpleText
        textContent={loginProtocol ? `${label} ${loginProtocol}` : label}
        fontSize={14}
        color={color}
      />
      <SimpleText
        textContent={`Portavo v. ${getDeviceInfos().appVersion}`}
        fontSize={14}
        color={color}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { padding: 24, paddingTop: 40, gap: 8 },
  link: { alignSelf: 'flex-start', minWidth: 48, minHeight: 48 },
  footer: { gap: 4, paddingTop: 8 },
});

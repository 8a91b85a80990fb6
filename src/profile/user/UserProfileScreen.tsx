import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import type { ConfigName } from '@/core/config/configNames';
import { useHardwareBack } from '@/core/navigation/back';
import { exitToTab } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import type { UserInfo } from '@/core/store/records';
import { configNames, useAnalytics, useAuthentication, useRemoteConfig } from '@/hooks';
import { useAlertBlockMessages } from '@/shell/useAlertBlockMessages';
import { HorizontalCard } from '@/ui/atoms/HorizontalCard';
import { ScrollArea } from '@/ui/atoms/ScrollArea';
import { Separator } from '@/ui/atoms/Separator';
import { UserInfoTile } from '@/ui/atoms/UserInfoTile';
import { ActionBarArrow } from '@/ui/bars/actionBars';
import { TemplateOrganism } from '@/ui/frames/TemplateOrganism';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';
import { texts } from '@/ui/texts/texts';

import { ContactChannels } from './ContactChannels';
import { ProfileSection } from './ProfileSection';
import { tagScreenEvent } from './profileTags';
import { usePasswordChange } from './usePasswordChange';

/** The customer's data, and the ways to change them. Other stacks show it too, so it names its ways in full. */
export function UserProfileScreen({ navigation }: ScreenProps<'UserProfile'>) {
  const { userInfo, provisioning } = useAuthentication();
  const { getConfigAsBoolean } = useRemoteConfig();
  const { tagClick } = useAnalytics();
  const { hasBothContactAlerts: isAskedToUpdate } = useAlertBlockMessages(); // for either contact, or both
  const { tokenStep, protocolStep } = usePasswordChange(navigation);
  const isCompany = userInfo?.isCompany;
  useEffect(() => tagScreenEvent(isCompany), [isCompany]);

  const goToMore = () => exitToTab(navigation, 'MoreStack', { screen: 'MoreScreen' });
  useHardwareBack(() => (navigation.canGoBack() ? navigation.goBack() : goToMore()));

  /** Nothing can be changed before the installation. */
  function edit(allowedBy: ConfigName, action: () => void) {
    if (provisioning) return () => {};
    return getConfigAsBoolean(allowedBy) ? action : undefined;
  }
  const open = (screen: 'ChangeEmailStack' | 'ChangePhoneStack', tagId: string) => () => {
    tagClick(tagId);
    navigation.navigate('UserProfileStack', { screen });
  };

  return (
    <TemplateOrganism>
      <ScrollArea showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <ActionBarArrow title={texts.getProfileAndSettingsText()} onPress={goToMore} />
        {isCompany ? <CompanyData {...userInfo} /> : <PersonalData {...userInfo} />}
        <Separator />
        <ProfileSection
          title={texts.getContactDataText()}
          note={isAskedToUpdate && <HorizontalCard title={texts.getContactDataWarningText()} />}
        >
          <UserInfoTile
            label={texts.getEmailText()}
            infoValue={userInfo?.email}
            onPress={edit(
              configNames.ENABLE_EMAIL_CHANGE,
              open('ChangeEmailStack', 'btn_alterar_email'),
            )}
          />
          <UserInfoTile
            label={texts.getPasswordText()}
            infoValue="********"
            onPress={edit(configNames.ENABLE_PASSWORD_CHANGE, () => void tokenStep.run())}
          />
          <UserInfoTile
            label={texts.getPhoneText()}
            infoValue={userInfo?.phone}
            onPress={edit(
              configNames.ENABLE_PHONE_CHANGE,
              open('ChangePhoneStack', 'btn_alterar_telefone'),
            )}
          />
        </ProfileSection>
        <Separator />
        <ContactChannels />
      </ScrollArea>

      <LoadingOverlay isVisible={tokenStep.loading || protocolStep.loading} />
      <NetworkErrorDialogOrganism
        refRBSheet={tokenStep.refRBSheet}
        onPressPrimary={tokenStep.retry}
      />
      <NetworkErrorDialogOrganism
        refRBSheet={protocolStep.refRBSheet}
        onPressPrimary={protocolStep.retry}
      />
    </TemplateOrganism>
  );
}

const CompanyData = ({
  corporateName,
  formattedCnpj,
  procurator,
  formattedCpf,
}: Partial<UserInfo>) => (
  <ProfileSection title={texts.getCompanyDataText()} titleSize={24}>
    <UserInfoTile label={texts.getCorporateNameText()} infoValue={corporateName} />
    <UserInfoTile label={texts.getCnpjText()} infoValue={formattedCnpj} />
    <UserInfoTile label={texts.getProcuratorText()} infoValue={procurator} />
    <UserInfoTile label={texts.getCpfText()} infoValue={formattedCpf} />
  </ProfileSection>
);

const PersonalData = ({ nome, birthday, formattedCpf }: Partial<UserInfo>) => (
  <ProfileSection title={texts.getPersonalDataText()}>
    <UserInfoTile label={texts.getNameText()} infoValue={nome} />
    <UserInfoTile label={texts.getBirthDateText()} infoValue={birthday} />
    <UserInfoTile label={texts.getCpfText()} infoValue={formattedCpf} />
  </ProfileSection>
);

const styles = StyleSheet.create({ page: { padding: 24, paddingTop: 0 } });

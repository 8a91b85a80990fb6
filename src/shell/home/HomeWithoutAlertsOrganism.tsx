import { StyleSheet } from 'react-native';

import { useAuthentication } from '@/core/session/Authentication';
import { TitleText } from '@/ui/atoms/texts';
import { texts } from '@/ui/texts/texts';

export function HomeWithoutAlertsOrganism() {
  const { isCompany, corporateName, firstName = '' } = useAuthentication().userInfo ?? {};
  return (
    <TitleText
      textContent={texts.getWelcomeText({ name: isCompany ? corporateName : firstName.trim() })}
      style={[styles.welcome, !isCompany && styles.capitals]}
    />
  );
}

const styles = StyleSheet.create({
  welcome: { marginHorizontal: 24, marginBottom: 24 },
  capitals: { textTransform: 'uppercase' },
});

/*
 * Shows a notice for a customer without requests: a picture, a title, a hint about the request
 * history and one button. When it appears, it reports the view twice, through the analytics hook
 * and through the folder's own tag. The button reports its click and then leaves through
 * `goBackOrHome`.
 */
import { useEffect } from 'react';
import { Image, StyleSheet } from 'react-native';

import { goBackOrHome } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAnalytics, useAuthentication } from '@/hooks';
import { MessageWithInfoOrganism } from '@/ui/atoms/MessageWithInfoOrganism';
import { RoundedCornerTemplateOrganism } from '@/ui/frames/RoundedCornerTemplateOrganism';
import { TemplateOrganism } from '@/ui/frames/TemplateOrganism';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { images } from '@/ui/theme/images';

import { tagScreenNoRequests } from './requestTags';

/**
 * `styles` is declared further down; that works because it is read only when the picture renders,
 * after the module has loaded. The picture is decoration, so it is hidden from screen readers.
 */
const Illustration = () => (
  <Image
    source={images.noRequests}
    alt=""
    aria-hidden
    resizeMode="contain"
    style={styles.picture}
  />
);

export function RequestEmptyScreen({ navigation }: ScreenProps<'RequestEmpty'>) {
  const isCompany = useAuthentication().userInfo?.isCompany;
  const { changeScreen, tagClick } = useAnalytics();
  // `isCompany` is undefined as long as there is no user info. If it changes later, both reports
  // go out again, the tag then with the new value.
  useEffect(() => {
    changeScreen('voce_nao_possui_pedidos');
    tagScreenNoRequests(isCompany);
  }, [changeScreen, isCompany]);
  return (
    <TemplateOrganism>
      <RoundedCornerTemplateOrganism padding={[24, 24, 24, 24]}>
        <MessageWithInfoOrganism
          hideActionBar
          svgIcon={Illustration}
          title={texts.getYouDoNotHaveRequestsText()}
          customTitleStyle={{ fontSize: 26 }}
          message={'Sempre que quiser, consulte\nseu Histórico de Pedidos.'}
          customMessageStyle={{ fontSize: 18 }}
          buttonTitle={texts.getGotItText()}
          customButtonTitleStyle={styles.button}
          onButtonClick={() => {
            tagClick('btn_entendi');
            goBackOrHome(navigation);
          }}
        />
      </RoundedCornerTemplateOrganism>
    </TemplateOrganism>
  );
}

const styles = StyleSheet.create({
  picture: { width: 160, height: 160 },
  button: { fontSize: 20, fontFamily: fontFamily.openSansSemiBold },
});

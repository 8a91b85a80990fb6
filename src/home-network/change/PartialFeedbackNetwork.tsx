import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { exitToSupport } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAnalytics, useTheme } from '@/hooks';
import { ButtonHyperLink, ButtonPrimary } from '@/ui/atoms/buttons';
import { Separator } from '@/ui/atoms/Separator';
import { MessageText } from '@/ui/atoms/texts';
import { FeedbackMessage } from '@/ui/results/FeedbackMessage';
import { KeyValueItem } from '@/ui/results/KeyValueItem';
import { ResultBody } from '@/ui/results/ResultBody';
import { ResultImage } from '@/ui/results/ResultImage';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { images } from '@/ui/theme/images';

import { listParams, passwordFlow, resetToChange } from './changeFlow';
import { ExitPage } from './ExitPage';
import {
  tagHalfSuccessFeedbackScreen,
  tagHalfSuccessScreenButtonClick,
} from './passwordChangeTags';

/** Some of the chosen networks have the new password, and some have not. */
export function PartialFeedbackNetwork({
  navigation,
  route,
}: ScreenProps<'FeedbackPartialChangeNetwork'>) {
  const { networks, protocol, renderProtocol } = route.params;
  const { changeScreen } = useAnalytics();
  const { colors } = useTheme().theme;
  useEffect(() => {
    tagHalfSuccessFeedbackScreen();
    changeScreen('troca_senha_outra_rede_parcial_sucesso', passwordFlow);
  }, [changeScreen]);

  function exit(buttonText: string) {
    exitToSupport(navigation);
    tagHalfSuccessScreenButtonClick(buttonText);
  }
  function retry() {
    resetToChange(navigation, {
      screen: 'ChangeNetworkList',
      params: listParams({ context: 'changePass', protocol }),
    });
    tagHalfSuccessScreenButtonClick(texts.getTryAgainText());
  }

  const buttons = (
    <View style={styles.group}>
      <ButtonPrimary
        title={texts.getTryAgainText()}
        testID="top-button"
        tagId="btn_tentar_novamente"
        onPress={retry}
      />
      <ButtonHyperLink
        title={texts.getGoHomeText()}
        testID="bottom-button"
        tagId="btn_ir_tela_inicial"
        onPress={() => exit(texts.getGoHomeText())}
      />
    </View>
  );
  return (
    <ExitPage onPressExit={() => exit('sair')}>
      <ResultBody buttons={buttons}>
        <View style={styles.content}>
          <ResultImage image={images.insucesso} size={52} />
          <FeedbackMessage
            title={texts.getYouPartiallyChangedYoursNetworksPasswordButText()}
            subtitle={texts.getAnErrorOcurredInOtherNetworkPasswordChangeText()}
          />
          <View style={styles.group}>
            <MessageText
              textContent={texts.getPasswordChangedSuccessfully2Text({ punctuation: '' })}
              fontFamily={fontFamily.openSansBold}
              color={colors.green}
            />
            <MessageText textContent={networks.success} />
            {renderProtocol.keyValues.map((row) => (
              <KeyValueItem key={row.keyName} {...row} />
            ))}
          </View>
          <Separator />
          <View style={styles.group}>
            <MessageText
              textContent={texts.getAnErrorHapenedOnNetworkPasswordChangeText()}
              fontFamily={fontFamily.openSansBold}
              color={colors.error}
            />
            <MessageText textContent={networks.error} />
          </View>
        </View>
      </ResultBody>
    </ExitPage>
  );
}

const styles = StyleSheet.create({ content: { gap: 20 }, group: { gap: 6 } });

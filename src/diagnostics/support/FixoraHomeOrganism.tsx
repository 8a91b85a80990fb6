import { type ComponentRef, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { FixoraOrigin } from '@/core/store/records';
import { useSelector } from '@/core/store/store';
import { configNames, useAnalytics, useRemoteConfig, useTheme } from '@/hooks';
import { Separator } from '@/ui/atoms/Separator';
import { MessageText, SubtitleText, TitleText } from '@/ui/atoms/texts';
import { Touchable } from '@/ui/atoms/Touchable';
import { TroubleshootOptionsList } from '@/ui/atoms/TroubleshootOptionsList';
import type { TroubleshootTileProps } from '@/ui/atoms/TroubleshootTile';
import { ContractChoice } from '@/ui/contracts/ContractChoice';
import { Icon, Vantel } from '@/ui/icons/Icon';
import { texts } from '@/ui/texts/texts';

import { diagnosisFlow } from '../common/fixoraOrigin';
import { TipOptionsList } from './TipOptionsList';

type Props = {
  onPressProblem: (origin: FixoraOrigin) => void;
  onPressConfigNet: () => void;
  onPressTVConnectionHelp: () => void;
  onPressImproveWifi: () => void;
  /** Where in the window the problem tiles' block begins. */
  onFixoraViewPositionCalculated: (y: number) => void;
  isProvisioning: boolean;
};

const problems: (TroubleshootTileProps & { origin: FixoraOrigin })[] = [
  {
    origin: 'slowNetwork',
    title: texts.getSlowNetworkText(),
    icon: texts.getNetworkCheckIconText(),
    tagId: 'diagnostico_btn_internet_lenta',
  },
  {
    origin: 'noNetwork',
    title: texts.getNoNetworkText(),
    icon: texts.getWifiOffIconText(),
    tagId: 'diagnostico_btn_sem_conexao',
  },
  {
    origin: 'freqDisconnections',
    title: texts.getFreqDisconnectionsText(),
    icon: texts.getSwapVertIconText(),
    tagId: 'diagnostico_btn_internet_caindo',
  },
  {
    origin: 'myContents',
    title: texts.getMyContentsText(),
    SvgIcon: Vantel,
    tagId: 'diagnostico_btn_meus_conteudos',
  },
];

export function FixoraHomeOrganism(props: Props) {
  const { contract } = useSelector((state) => state.contract);
  const { getConfigAsBoolean: isOn } = useRemoteConfig();
  const { colors, greyBackground } = useTheme().theme;
  const { changeFlow } = useAnalytics();
  const block = useRef<ComponentRef<typeof View>>(null);
  const color = props.isProvisioning ? colors.gray_text : colors.green;

  const problemTiles = problems
    .filter(({ origin }) => origin !== 'myContents' || isOn(configNames.ENABLE_MY_CONTENTS))
    .map(({ origin, ...tile }) => ({
      ...tile,
      onPress() {
        props.onPressProblem(origin);
        changeFlow(diagnosisFlow(origin));
      },
    }));
  const tips = [
    {
      title: texts.getHowInstallInternetOnTvText(),
      icon: texts.getTvPlayText(),
      onPress: props.onPressTVConnectionHelp,
    },
    {
      title: texts.getHowImproveWiFiText(),
      icon: texts.getSignalText(),
      onPress: props.onPressImproveWifi,
    },
  ];
  const mayChangeWifi =
    isOn(configNames.ENABLE_DETACHED_CHANGE_WIFI_PASSWORD) ||
    isOn(configNames.ENABLE_CHANGE_WIFI_NAME);

  return (
    <>
      <ContractChoice />
      <View
        ref={block}
        testID="scrollfixoraview"
        style={styles.diagnosis}
        onLayout={() =>
          block.current?.measureInWindow((_, y) => props.onFixoraViewPositionCalculated(y))
        }
      >
        <View style={styles.words}>
          <TitleText textContent={texts.getFixoraText()} fontSize={24} />
          <MessageText
            textContent={texts.getFixoraReminderText()}
            color={colors.light_gray_text_2}
          />
        </View>
        <TroubleshootOptionsList
          tiles={problemTiles}
          inset={24}
          iconColor={color}
          disabled={!contract || !isOn(configNames.ENABLE_FIXORA)}
        />
      </View>
      <Separator />
      <View style={[styles.tips, { backgroundColor: greyBackground }]}>
        <SubtitleText
          role="heading"
          textContent={texts.getTipAndMoreContentText()}
          color={colors.light_gray_text_2}
          style={styles.words}
        />
        <TipOptionsList tiles={tips} inset={24} iconColor={color} />
      </View>
      <Separator />
      {contract && mayChangeWifi && (
        <Touchable
          testID="configurePassword"
          onPress={props.onPressConfigNet}
          style={styles.networks}
        >
          <MessageText
            textContent={texts.getConfigureYoursNetworksText()}
            color={color}
            style={styles.shrink}
          />
          <Icon name={texts.getWifiIconText()} width={18} style={{ color }} />
        </Touchable>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  diagnosis: { paddingTop: 32, paddingBottom: 8, gap: 24 },
  words: { marginHorizontal: 24, gap: 8 },
  tips: { paddingVertical: 24, gap: 16 },
  networks: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    padding: 24,
  },
  shrink: { flexShrink: 1 },
});

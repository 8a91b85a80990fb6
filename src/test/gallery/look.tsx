import { StyleSheet, View } from 'react-native';

import { dotsLoaderAnimation } from '@/ui/animations/dotsLoaderAnimation';
import { loaderAnimation } from '@/ui/animations/loaderAnimation';
import { onboardingAnimation } from '@/ui/animations/onboardingAnimation';
import { splashAnimation } from '@/ui/animations/splashAnimation';
import { Accordion, TurningArrow } from '@/ui/atoms/Accordion';
import { AnimationView } from '@/ui/atoms/AnimationView';
import {
  ButtonBlack,
  ButtonHyperLink,
  ButtonHyperLinkV2,
  ButtonOutlineV2,
  ButtonPrimary,
  ButtonPrimaryV2,
  ButtonRed,
  ButtonSecondary,
  ButtonWithDivider,
  ButtonWithIconV2,
  ButtonYellow,
} from '@/ui/atoms/buttons';
import { Carousel } from '@/ui/atoms/Carousel';
import { Gradient } from '@/ui/atoms/Gradient';
import { HyperlinkText, Link, LinkWithIcon, LinkWithIconV2 } from '@/ui/atoms/links';
import { Bone, Skeleton } from '@/ui/atoms/Skeleton';
import {
  MainTitleText,
  MessageText,
  SimpleText,
  SimpleTextInputPixBarCode,
  SubtitleText,
  TitleText,
} from '@/ui/atoms/texts';
import { Timeline } from '@/ui/atoms/Timeline';
import { ActionBarBaseV2 } from '@/ui/bars/ActionBarBaseV2';
import {
  ActionBarArrow,
  ActionBarChat,
  ActionBarExit,
  ActionBarFixora,
  ActionBarProfile,
  ActionBarWithIcon,
  ActionBarWithImage,
} from '@/ui/bars/actionBars';
import { ArrowBack } from '@/ui/bars/ArrowBack';
import { ContentBlockTemplate } from '@/ui/frames/ContentBlockTemplate';
import { DefaultScreenWrapper } from '@/ui/frames/DefaultScreenWrapper';
import { HeaderMenuTemplateOrganism } from '@/ui/frames/HeaderMenuTemplateOrganism';
import { LoadingTemplate } from '@/ui/frames/LoadingTemplate';
import { RoundedCornerTemplateOrganism } from '@/ui/frames/RoundedCornerTemplateOrganism';
import { TemplateOrganism } from '@/ui/frames/TemplateOrganism';
import { Icon, PhoneIcon } from '@/ui/icons/Icon';
import { paths } from '@/ui/icons/paths';
import { Scene, scenes } from '@/ui/icons/Scene';
import { images } from '@/ui/theme/images';
import { useTheme } from '@/ui/theme/theme';

import type { Pages } from './Gallery';

const nothing = () => {};
const phone = <PhoneIcon width={20} />;
const sentence =
  'Encontramos uma instabilidade na sua região. Nossa equipe já está trabalhando nisso, e você não precisa fazer nada.';

function Pictures() {
  return (
    <View style={styles.wrap}>
      {Object.entries(images).map(([name, source]) => (
        <img key={name} alt={name} title={name} src={(source as never as { uri: string }).uri} />
      ))}
    </View>
  );
}
const Film = ({ source }: { source: object }) => (
  <Gradient colors={['#136C30', '#5EB030']} style={styles.centre}>
    <AnimationView animationSource={source} style={{ width: 360, height: 640 }} />
  </Gradient>
);
const Icons = () => (
  <View style={styles.wrap}>
    {Object.keys(paths).map((name) => (
      <View key={name} style={{ width: 60, alignItems: 'center' }}>
        <Icon name={name} />
        <SimpleText textContent={name} fontSize={8} numberOfLines={1} />
      </View>
    ))}
  </View>
);
function Colours() {
  const { colors } = useTheme().theme;
  return (
    <View style={styles.wrap}>
      {Object.entries(colors).map(([name, backgroundColor]) => (
        <View key={name} style={{ width: 100 }}>
          <View style={{ height: 28, backgroundColor, borderRadius: 6 }} />
          <SimpleText textContent={name} fontSize={11} />
        </View>
      ))}
    </View>
  );
}

export const look: Pages = {
  texts: {
    MainTitleText: <MainTitleText textContent="Oi, Ana! Tudo certo por aqui." fontSize={32} />,
    TitleText: <TitleText textContent="Sua internet está funcionando" />,
    'TitleText 24': <TitleText textContent="Não foi possível concluir seu pedido" fontSize={24} />,
    SubtitleText: <SubtitleText textContent="Sua próxima conta vence em 10/05" />,
    MessageText: <MessageText textContent={sentence} />,
    'MessageText bold': <MessageText textContent="Protocolo 20260501" subtitleBold />,
    SimpleText: <SimpleText textContent={sentence} />,
    SimpleTextInputPixBarCode: (
      <SimpleTextInputPixBarCode value="846700000017 435900240209 024050002435 842210108119" />
    ),
  },
  buttons: {
    ButtonPrimary: <ButtonPrimary title="pagar conta" onPress={nothing} />,
    'ButtonPrimary with icon': <ButtonPrimary title="ligar pra Zelto" icon={phone} />,
    'ButtonPrimary disabled': <ButtonPrimary title="continuar" disabled />,
    ButtonSecondary: <ButtonSecondary title="baixar boleto" />,
    'ButtonSecondary disabled': <ButtonSecondary title="baixar boleto" disabled />,
    ButtonHyperLink: <ButtonHyperLink title="agora não" />,
    ButtonRed: <ButtonRed title="cancelar pedido" />,
    ButtonYellow: <ButtonYellow title="quero" />,
    ButtonBlack: <ButtonBlack title="outros contratos" borderWidth={1} />,
    ButtonPrimaryV2: <ButtonPrimaryV2 title="Pagar pelo aplicativo do banco do meu celular" />,
    'ButtonPrimaryV2 disabled': <ButtonPrimaryV2 title="Pagar agora" disabled />,
    ButtonHyperLinkV2: <ButtonHyperLinkV2 title="Ver detalhes" />,
    ButtonOutlineV2: <ButtonOutlineV2 title="Alterar" />,
  },
  links: {
    ButtonWithIconV2: <ButtonWithIconV2 title="Sim" icon={<Icon name="thumb-up" width={32} />} />,
    ButtonWithDivider: (
      <ButtonWithDivider item={{ title: 'Troca de senha do Wi-Fi' }} handleClick={nothing} />
    ),
    HyperlinkText: <HyperlinkText />,
    Link: <Link title="Consultar regulamento" />,
    LinkWithIcon: <LinkWithIcon textContent="Ver histórico de pedidos" />,
    LinkWithIconV2: <LinkWithIconV2 title="Ligar pra Zelto" leftIcon={phone} />,
  },
  bars: {
    ActionBarWithIcon: <ActionBarWithIcon title="Detalhe da conta" onPressRight={nothing} />,
    'with steps': <ActionBarArrow title="Endereço" currentStep={3} totalStep={5} />,
    'without arrow': (
      <ActionBarArrow icon="no-icon" title="Endereço" currentStep={3} totalStep={5} />
    ),
    ActionBarArrow: <ActionBarArrow title="Alterar pagamento pra débito automático" />,
    ActionBarWithImage: <ActionBarWithImage onPressRight={nothing} />,
    ActionBarProfile: <ActionBarProfile title="Zelto, Ana!" onPressRight={nothing} />,
    ActionBarExit: <ActionBarExit onPressExit={nothing} />,
    ActionBarFixora: <ActionBarFixora onPressExit={nothing} hasArrowBack />,
    ActionBarChat: <ActionBarChat onPressExitChat={nothing} />,
    ActionBarBaseV2: <ActionBarBaseV2 title="Vincular cartão" left={<ArrowBack />} right={phone} />,
  },
  waiting: {
    Accordion: (
      <Accordion
        items={['Rede 2,4 GHz', 'Rede 5 GHz']}
        keyOf={(item) => item}
        label={(item) => item}
        header={(item, isOpen) => (
          <View style={styles.row}>
            <SubtitleText textContent={item} />
            <TurningArrow up={isOpen} />
          </View>
        )}
        body={(item) => <MessageText textContent={`3 dispositivos em ${item}`} />}
      />
    ),
    Carousel: (
      <Carousel
        data={['300 MEGA', '500 MEGA', '1 GIGA']}
        itemWidth={220}
        keyOf={(item) => item}
        renderItem={(item) => <TitleText textContent={item} fontSize={24} />}
      />
    ),
    Timeline: (
      <Timeline
        rows={['Pedido feito', 'Visita marcada', 'Instalação']}
        keyOf={(row) => row}
        marker={() => <Icon name="check-circle-outline" />}
        detail={(row) => <MessageText textContent={row} />}
      />
    ),
    Skeleton: (
      <Skeleton>
        <Bone height={24} width={160} marginBottom={12} />
        <Bone height={80} />
      </Skeleton>
    ),
    Gradient: <Gradient colors={['#136C30', '#5EB030']} style={{ height: 60, borderRadius: 12 }} />,
    loader: <AnimationView animationSource={loaderAnimation} style={{ width: 120, height: 120 }} />,
    dots: <AnimationView animationSource={dotsLoaderAnimation} style={{ width: 35, height: 35 }} />,
  },
  icons: { all: <Icons /> },
  images: { all: <Pictures /> },
  scenes: Object.fromEntries(
    Object.keys(scenes).map((name) => [
      name,
      <Scene key={name} name={name as 'ImproveWifiStep1'} />,
    ]),
  ),
  colours: { all: <Colours /> },
  splash: () => <Film source={splashAnimation} />,
  onboarding: () => <Film source={onboardingAnimation} />,
  template: () => (
    <TemplateOrganism>
      <RoundedCornerTemplateOrganism padding={[0, 24, 24, 24]}>
        <ActionBarWithIcon title="Unidade" />
        <ContentBlockTemplate
          iconType="warning"
          title="Sua visita está confirmada"
          bodyContent={<MessageText textContent={sentence.repeat(8)} />}
          bottomContent={<ButtonPrimary title="ok, entendi" />}
        />
      </RoundedCornerTemplateOrganism>
    </TemplateOrganism>
  ),
  wrapper: () => (
    <DefaultScreenWrapper actionBarTitle="Vincular cartão" actionBarLeft={<ArrowBack />}>
      <ContentBlockTemplate
        title="Confira seus dados"
        bottomContent={<ButtonPrimaryV2 title="Ok" />}
      />
    </DefaultScreenWrapper>
  ),
  loadingTemplate: () => (
    <TemplateOrganism>
      <LoadingTemplate />
    </TemplateOrganism>
  ),
  collapsing: () => (
    <HeaderMenuTemplateOrganism title="Meu perfil" backFunction={nothing}>
      <View style={{ padding: 24 }}>
        <MessageText textContent={sentence.repeat(20)} />
      </View>
    </HeaderMenuTemplateOrganism>
  ),
};

const styles = StyleSheet.create({
  wrap: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 12 },
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});

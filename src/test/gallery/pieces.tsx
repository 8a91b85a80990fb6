import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Contract } from '@/core/store/records';
import { AlertInfoPaymentMethod } from '@/ui/atoms/AlertInfoPaymentMethod';
import { AlertSimple } from '@/ui/atoms/AlertSimple';
import { DefaultCheckBox } from '@/ui/atoms/DefaultCheckBox';
import { DefaultIcon } from '@/ui/atoms/DefaultIcon';
import { HorizontalCard } from '@/ui/atoms/HorizontalCard';
import { KeyValueItemV3 } from '@/ui/atoms/KeyValueItemV3';
import { MessageLinkWithIconOrganism } from '@/ui/atoms/MessageLinkWithIconOrganism';
import { MessageWithInfoOrganism } from '@/ui/atoms/MessageWithInfoOrganism';
import { RadioButtonCustom } from '@/ui/atoms/RadioButtonCustom';
import { Separator } from '@/ui/atoms/Separator';
import { Tag } from '@/ui/atoms/Tag';
import { MessageText } from '@/ui/atoms/texts';
import { TitleTextWithIcon } from '@/ui/atoms/TitleTextWithIcon';
import { TroubleshootTile } from '@/ui/atoms/TroubleshootTile';
import { UserInfoTile } from '@/ui/atoms/UserInfoTile';
import { AddressCard } from '@/ui/contracts/AddressCard';
import { TabListContracts } from '@/ui/contracts/TabListContracts';
import { RoundedCornerTemplateOrganism } from '@/ui/frames/RoundedCornerTemplateOrganism';
import { TemplateOrganism } from '@/ui/frames/TemplateOrganism';
import { getProductIcon } from '@/ui/icons/getProductIcon';
import { InfoWarningOutline, RoundExclamation } from '@/ui/icons/Icon';
import { AnimatedTextInput } from '@/ui/inputs/AnimatedTextInput';
import { DropDown, DropDownContent } from '@/ui/inputs/DropDown';
import { EmailInsertOrganism } from '@/ui/inputs/EmailInsertOrganism';
import { MultiLineTextInput } from '@/ui/inputs/MultiLineTextInput';
import { PhoneInsertOrganism } from '@/ui/inputs/PhoneInsertOrganism';
import { SimpleTextInput } from '@/ui/inputs/SimpleTextInput';
import { KeyValueItem } from '@/ui/results/KeyValueItem';
import { KeyValueItemV2 } from '@/ui/results/KeyValueItemV2';
import { texts } from '@/ui/texts/texts';
import { useTheme } from '@/ui/theme/theme';

import type { Pages } from './Gallery';
import { results } from './results';

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 } });

function Owned({
  children,
}: {
  children: (text: string, set: (text: string) => void) => ReactNode;
}) {
  const [text, setText] = useState('');
  return children(text, setText);
}

const reasons = ['Conta', 'Internet lenta', 'Mudança de endereço', 'Outros'].map((label) => ({
  label,
  value: label,
}));

const inputs = {
  'PhoneInsertOrganism, empty': <PhoneInsertOrganism />,
  'PhoneInsertOrganism, valid': <PhoneInsertOrganism phone="(11) 98765-4321" />,
  'PhoneInsertOrganism, invalid': <PhoneInsertOrganism phone="1198765" />,
  EmailInsertOrganism: <EmailInsertOrganism />,
  'AnimatedTextInput, several lines': (
    <Owned>
      {(text, set) => (
        <AnimatedTextInput multiline title="Observação" inputValue={text} onChangeText={set} />
      )}
    </Owned>
  ),
  SimpleTextInput: (
    <Owned>
      {(text, set) => (
        <SimpleTextInput
          title="Número do endereço"
          hint="Ex: 100"
          inputValue={text}
          onChangeText={set}
          rightIcon={<DefaultIcon iconType="search" />}
          showInputValueMaxLength
          maxLengthFake={11}
        />
      )}
    </Owned>
  ),
  'SimpleTextInput, error': (
    <SimpleTextInput
      title="Endereço ou CEP"
      inputValue="Rua das Flores"
      showErrorMessage
      errorMessage="Tente buscar por parte do endereço ou pelo CEP"
    />
  ),
  DropDown: <DropDown items={reasons} label="Motivo" selected="Internet lenta" />,
  DropDownContent: <DropDownContent items={reasons} chosen={reasons[1]} onPressItem={() => {}} />,
  'DropDown, a button': <DropDown placeholder="Selecione o motivo" />,
  MultiLineTextInput: (
    <Owned>
      {(text, set) => (
        <MultiLineTextInput
          placeholder="Explique resumidamente o que aconteceu"
          inputValue={text}
          onChangeText={set}
          hintMessages={['Digite no mínimo 50 caracteres.', `${text.length}/700`]}
        />
      )}
    </Owned>
  ),
  AddressCard: (
    <AddressCard
      item={{ streetName: 'Rua das Flores, 100' }}
      formatedComplements="Apartamento 42, Bloco B"
      addressLineTwo="Jardim Paulista, São Paulo, SP"
      addressLineThree="CEP 01.234-567"
    />
  ),
  'AddressCard, unavailable': <AddressCard item={{ streetName: '-' }} />,
};

function Alerts() {
  const { orange, blue, red } = useTheme().theme.alerts;
  return [orange, blue, red].map(({ bgColor, iconColor, textColor }) => (
    <AlertSimple
      key={bgColor}
      backgroundColor={bgColor}
      icon={<RoundExclamation style={{ color: iconColor }} />}
    >
      <MessageText
        textContent="Já pagou a conta? Podemos desbloquear sua internet por até 72 horas."
        color={textColor}
      />
    </AlertSimple>
  ));
}

function Tags() {
  const { suspendedTag, inactiveTag, provisionedTag, activeTagNew } = useTheme().theme.svaCardItem;
  return (
    <View style={styles.row}>
      {[suspendedTag, inactiveTag, provisionedTag, activeTagNew].map((color) => (
        <Tag key={color} text="Em andamento" color={color} />
      ))}
    </View>
  );
}

function Tiles() {
  const [chosen, setChosen] = useState<string>();
  return (
    <View style={styles.row}>
      {[
        { title: 'Internet lenta', icon: 'wifi' },
        { title: 'Sem conexão', icon: 'wifi-off' },
        { title: 'Internet caindo', icon: 'swap-vert', disabled: true },
      ].map((tile) => (
        <TroubleshootTile
          {...tile}
          key={tile.title}
          selectionID={tile.title}
          wasSelected={chosen === tile.title}
          changeSelected={setChosen}
        />
      ))}
    </View>
  );
}

const cards = {
  AlertSimple: <Alerts />,
  HorizontalCard: (
    <HorizontalCard
      title="Seu serviço ficará ativo até o dia 10."
      message="Lembre-se que suas faturas pendentes ou em aberto devem ser pagas até a data de vencimento."
    />
  ),
  AlertInfoPaymentMethod: (
    <AlertInfoPaymentMethod>
      {[{ text: 'Não conseguiu? ', bold: true }, 'Entre em contato com o seu banco.']}
    </AlertInfoPaymentMethod>
  ),
  Tag: <Tags />,
  TroubleshootTile: <Tiles />,
  KeyValueItemV3: <KeyValueItemV3 keyName="Protocolo" value="20261226000123" enableCopy />,
  KeyValueItem: <KeyValueItem keyName="Protocolo" value="20261226000123" />,
  KeyValueItemV2: <KeyValueItemV2 keyName="Protocolo" value="20261226000123" />,
  TitleTextWithIcon: (
    <TitleTextWithIcon icon={<DefaultIcon iconType="warning" />} textContent="Conta em aberto" />
  ),
  UserInfoTile: <UserInfoTile label="E-mail" infoValue="ana@example.com" onPress={() => {}} />,
  Separator: <Separator />,
  'marks of choice': (
    <View style={styles.row}>
      <DefaultCheckBox aria-label="Aceito" selected />
      <DefaultCheckBox aria-label="Não aceito" borderWidth={1} />
      <RadioButtonCustom selected />
      <RadioButtonCustom />
    </View>
  ),
  DefaultIcon: (
    <View style={styles.row}>
      {['warning', 'error', 'discount', 'check', 'search', 'close'].map((type) => (
        <DefaultIcon key={type} iconType={type} />
      ))}
    </View>
  ),
  getProductIcon: (
    <View style={styles.row}>
      {['fibra', 'vantel', 'sulamerica-1', 'more', 'fixo', undefined].map((slug) => (
        <View key={slug ?? 'none'}>{getProductIcon(slug)}</View>
      ))}
    </View>
  ),
  MessageLinkWithIconOrganism: (
    <MessageLinkWithIconOrganism
      title="Conta em aberto"
      message="Pague pelo aplicativo do seu banco ou fale com a gente."
      firstOptionText="Ver minhas contas"
      secondOptionText="Falar com a Zelto"
    />
  ),
};

const contract = (number: number, title: string): Contract => ({
  gpon: `GP000000000${number}`,
  title,
  addressFull: `Rua das Flores, ${number}00 - Jardim Paulista - São Paulo - SP`,
  addressId: '',
  paymentId: '',
  billInfo: '',
  status: 'active',
  price: 119.9,
  isProvisioning: false,
  changePlanEligibility: true,
  compliantPayment: true,
});
const held = ['Casa', 'Zelto Fibra 500 Mega', 'Loja da Vila Mariana', 'Praia', 'Sítio'].map(
  (title, index) => contract(index + 1, title),
);
function Selector({ count }: { count: number }) {
  return <TabListContracts contracts={held.slice(0, count)} currentSelectedContract={held[1]} />;
}
const contracts = {
  'two contracts': <Selector count={2} />,
  'three contracts': <Selector count={3} />,
  'five contracts': <Selector count={5} />,
};

export const pieces: Pages = {
  inputs,
  cards,
  contracts,
  message: () => (
    <TemplateOrganism>
      <RoundedCornerTemplateOrganism padding={[24, 24, 24, 24]}>
        <MessageWithInfoOrganism
          svgIcon={InfoWarningOutline}
          title="Vamos precisar olhar mais de perto"
          message="Não foi possível resolver por aqui. Agende uma visita gratuita."
          protocol="20261226000123"
          date="26/12/2026"
          hour="10:42"
          buttonTitle={texts.getGoHomeText()}
        />
      </RoundedCornerTemplateOrganism>
    </TemplateOrganism>
  ),
  ...results,
};

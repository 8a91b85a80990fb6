import { View } from 'react-native';

import { MessageText, SimpleText } from '@/ui/atoms/texts';
import { Touchable } from '@/ui/atoms/Touchable';
import { Icon } from '@/ui/icons/Icon';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { themed, useTheme } from '@/ui/theme/theme';

const features = {
  showBills: {
    title: texts.getHelpWithMyAccountText(),
    message: texts.getHelpWithMyAccountMessageText(),
    tagId: 'btn_ajuda_com_minha_conta',
  },
  showProfile: {
    title: texts.getChangeRegistrationDataText(),
    message: texts.getChangeRegistrationDataMessageText(),
    tagId: 'btn_alterar_dados_cadastrais',
  },
  changeCard: {
    title: texts.getChangeCardDataText(),
    message: texts.getChangeCardDataMessageText(),
    tagId: 'btn_alterar_dados_do_cartão',
  },
  askForSupport: {
    title: texts.getHelpWithTechSupportText(),
    message: texts.getHelpWithTechSupportMessageText(),
    tagId: 'btn_ajuda_com_suporte_tecnico',
  },
  showRequests: {
    title: texts.getFollowYourRequestsText(),
    message: texts.getFollowYourRequestsMessageText(),
    tagId: 'btn_acompanhe_suas_solicitacoes',
  },
  cancel: {
    title: 'Cancelamento',
    message: 'Inicie o cancelamento do seu plano',
    tagId: 'btn_cancelamento',
  },
};
type Feature = keyof typeof features;

/** What customers can do by themselves; a feature without an action is not offered. */
export function AppFeatureListOrganism(actions: { [Name in Feature]?: () => void }) {
  const styles = useStyles();
  return (
    <View testID="appFeaturesList" style={styles.list}>
      {(Object.keys(features) as Feature[]).map(
        (name, index) =>
          actions[name] && (
            <AppFeatureListItem
              key={name}
              {...features[name]}
              index={index}
              onPress={actions[name]}
            />
          ),
      )}
    </View>
  );
}

type ItemProps = (typeof features)[Feature] & { index: number; onPress: () => void };

function AppFeatureListItem({ title, message, tagId, index, onPress }: ItemProps) {
  const { colors } = useTheme().theme;
  const styles = useStyles();
  return (
    <Touchable testID="featureItem" tagId={tagId} onPress={onPress} style={styles.row}>
      <View testID={`featureItem_${index}`} style={styles.header}>
        <SimpleText
          textContent={title}
          fontSize={16}
          fontFamily={fontFamily.openSansSemiBold}
          style={styles.title}
        />
        <Icon name={texts.getKeyboardArrowRightIconText()} style={{ color: colors.green }} />
      </View>
      <MessageText textContent={message} color={colors.gray_text} />
    </Touchable>
  );
}

const useStyles = themed(({ dividerColor }) => ({
  list: { marginTop: 16 },
  row: { paddingVertical: 16, gap: 4, borderBottomWidth: 1, borderBottomColor: dividerColor },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1 },
}));

import { View } from 'react-native';

import type { ContractProduct } from '@/core/store/records';
import { AlertSimple } from '@/ui/atoms/AlertSimple';
import { Separator } from '@/ui/atoms/Separator';
import { MessageText, SimpleText } from '@/ui/atoms/texts';
import { Touchable } from '@/ui/atoms/Touchable';
import { Icon, type IconName, RoundedInfo } from '@/ui/icons/Icon';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { themed, useTheme } from '@/ui/theme/theme';

import { ProductPage } from './ProductPage';
import { kindOf, type Term, termsOf } from './productTerms';
import { isWifiExtension } from './productTexts';

type Props = {
  product: ContractProduct;
  onSystemBack: () => void;
  onManagePlan: () => void;
  /** Without it there is no such row. */
  onChangeAddress?: () => void;
};

export function ProductDetailOrganism({
  product,
  onSystemBack,
  onManagePlan,
  onChangeAddress,
}: Props) {
  const styles = useStyles();
  const { isBroadband, isVideo } = kindOf(product);
  const { name, offerId, isProvisioning, isStandalone, isSuspended, isEmbedded, extendsOf } =
    product;
  return (
    <ProductPage product={product} onSystemBack={onSystemBack}>
      {isProvisioning && isWifiExtension(name, offerId) && <InstallationNotice />}
      {isBroadband && isStandalone && isSuspended && (
        <MessageText textContent={texts.getProductStatusMessageSuspendedText()} />
      )}
      {isEmbedded && !isVideo && (
        <MessageText
          textContent={texts.getProductDetailExtendsOfText({ productName: extendsOf })}
        />
      )}
      <View style={styles.terms}>
        {termsOf(product).map((term) => (
          <ProductInfoTile key={term.label} {...term} />
        ))}
      </View>
      <View>
        <ActionRow
          icon="settings"
          title={texts.getChangeDataPlanText()}
          tagId="btn_gerenciar_plano"
          onPress={onManagePlan}
        />
        {onChangeAddress && (
          <ActionRow
            icon="location-outline"
            title={texts.getChangeInstallationAddressText()}
            tagId="btn_alterar_endereco_instalacao"
            onPress={onChangeAddress}
          />
        )}
      </View>
    </ProductPage>
  );
}

function InstallationNotice() {
  const { bgColor, iconColor, textColor } = useTheme().theme.alerts.blue;
  return (
    <AlertSimple backgroundColor={bgColor} icon={<RoundedInfo style={{ color: iconColor }} />}>
      <MessageText textContent={texts.getFttrInstallationText()} color={textColor} {...bold} />
      <MessageText textContent={texts.getWaitOurContactText()} color={textColor} />
    </AlertSimple>
  );
}

function ProductInfoTile({ label, value, isWaived, hasDivider, note }: Term) {
  const { colors } = useTheme().theme;
  const styles = useStyles();
  return (
    <View style={styles.tile}>
      <SimpleText textContent={label} fontSize={16} {...bold} />
      <MessageText textContent={value} textDecorationLine={isWaived ? 'line-through' : 'none'} />
      <MessageText
        textContent={isWaived && texts.getPromotionalExemptionText()}
        color={colors.green}
      />
      <SimpleText textContent={note} fontSize={12} color={colors.gray_text} />
      {hasDivider && <Separator style={styles.divider} />}
    </View>
  );
}

type Action = { icon: IconName; title: string; tagId: string; onPress: () => void };

function ActionRow({ icon, title, ...press }: Action) {
  const styles = useStyles();
  return (
    <Touchable {...press} style={styles.action}>
      <Icon name={icon} style={styles.icon} />
      <SimpleText textContent={title} fontSize={16} {...bold} style={styles.title} />
      <Icon name="chevron-right" style={styles.icon} />
    </Touchable>
  );
}

const bold = { fontFamily: fontFamily.simplonBold };
const useStyles = themed(({ colors }) => ({
  terms: { gap: 16 },
  tile: { gap: 4 },
  divider: { marginTop: 12 },
  action: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 16 },
  title: { flex: 1 },
  icon: { color: colors.green },
}));

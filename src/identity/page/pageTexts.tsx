import { AlertSimple } from '@/ui/atoms/AlertSimple';
import { MessageText, type SimpleTextProps, TitleText } from '@/ui/atoms/texts';
import { RoundedInfo } from '@/ui/icons/Icon';
import { fontFamily } from '@/ui/theme/fonts';
import { useTheme } from '@/ui/theme/theme';

type Props = Omit<SimpleTextProps, 'textContent'> & { children?: string };

export const documentStep = 'Etapa 1 de 2: envio do documento';

export const Heading = ({ children, ...look }: Props) => (
  <TitleText textContent={children} fontSize={20} lineHeight={24} {...look} />
);

export const Paragraph = ({ children, ...look }: Props) => (
  <MessageText textContent={children} fontFamily={fontFamily.simplonRegular} {...look} />
);

export const Caption = (props: Props) => (
  <Paragraph fontSize={14} lineHeight={19.6} fontFamily={fontFamily.simplonMedium} {...props} />
);

export function StepLabel({ children }: { children: string }) {
  const { colors } = useTheme().theme;
  return <Caption color={colors.gray_mid_accent}>{children}</Caption>;
}

export function Attention({ title, children }: { title?: string; children: string }) {
  const { bgColor, iconColor, textColor } = useTheme().theme.alerts.orange;
  return (
    <AlertSimple backgroundColor={bgColor} icon={<RoundedInfo style={{ color: iconColor }} />}>
      <Paragraph color={textColor} fontFamily={fontFamily.simplonMedium}>
        {title}
      </Paragraph>
      <Paragraph color={textColor}>{children}</Paragraph>
    </AlertSimple>
  );
}

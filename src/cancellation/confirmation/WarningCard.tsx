/*
 * Shows a text as an alert in the theme's brown and orange, shared by the add-on and fibre
 * confirmation pages.
 */
import { useTheme } from '@/hooks';
import { AlertInfoPaymentMethod } from '@/ui/atoms/AlertInfoPaymentMethod';
import { Alert } from '@/ui/icons/Icon';

export function WarningCard({ text }: { text: string }) {
  const { colors } = useTheme().theme;
  return (
    <AlertInfoPaymentMethod
      backgroundColor={colors.light_brown}
      svgIcon={Alert}
      IconStyle={{ style: { color: colors.orange_dark } }}
    >
      {text}
    </AlertInfoPaymentMethod>
  );
}

import { TitleTextWithIcon } from '@/ui/atoms/TitleTextWithIcon';
import { Icon } from '@/ui/icons/Icon';
import { useTheme } from '@/ui/theme/theme';

/** Stands over the present plan and over the new one, with a check mark. */
export function SectionTitle({ title }: { title: string }) {
  const { green: color } = useTheme().theme.colors;
  const check = (
    <Icon name="check-circle-outline" testID="check-circle-outline" style={{ color }} />
  );
  return <TitleTextWithIcon icon={check} textContent={title} />;
}

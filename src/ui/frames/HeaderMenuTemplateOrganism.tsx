import { useTheme } from '../theme/theme';
import { CollapsableTemplate, type CollapsableProps } from './CollapsableTemplate';
import { TemplateOrganism } from './TemplateOrganism';

/** The green frame of the profile: `CollapsableTemplate` under a status bar of its colour. */
export function HeaderMenuTemplateOrganism(props: CollapsableProps) {
  const { isDark, theme } = useTheme();
  return (
    <TemplateOrganism
      background={theme.colors.green}
      statusBarTheme={{ barStyle: isDark ? 'dark-content' : 'light-content' }}
    >
      <CollapsableTemplate {...props} />
    </TemplateOrganism>
  );
}

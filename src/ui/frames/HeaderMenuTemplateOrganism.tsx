import { useTheme } from '../theme/theme';
import { CollapsableTemplate, type CollapsableProps } from './CollapsableTemplate';
import { TemplateOrganism } from './TemplateOrganism';

/** The green frame of the profile: `CollapsableTemplate` under a status bar of its colour. */
export function HeaderMenuTemplateOrganism(props: CollapsableProps) {
  const { theme } = useTheme();
  return (
    <TemplateOrganism
      background={theme.largeHeader.backgroundColor}
      statusBarTheme={{ barStyle: 'light-content' }}
    >
      <CollapsableTemplate {...props} />
    </TemplateOrganism>
  );
}

import { useAnalytics } from '@/core/analytics/Analytics';
import { useWhenShown } from '@/core/navigation/useWhenShown';
import { Loading } from '@/ui/atoms/Loading';
import { MessageText, TitleText } from '@/ui/atoms/texts';
import { useTheme } from '@/ui/theme/theme';

import { type FixoraActionBarProps, FixoraPage } from './FixoraActionBarTemplate';
import { status, type StepName } from './fixoraStatus';
import { loadingScreen, loadingTagObject } from './loadingTags';
import { CountDownOrganism, type CountDownProps } from './waits/CountDownOrganism';

type Props = CountDownProps &
  Omit<FixoraActionBarProps, 'tagObject' | 'children'> & {
    subTitleText: string;
    /** The step of a Wi-Fi change that is waited for. */
    stepScope?: StepName;
  };

function placeOf(stepScope?: StepName): [screen: string, flow: string] {
  if (stepScope === status.resetNetName) return [loadingScreen, 'alterar_nome_rede_wifi'];
  if (stepScope === status.resetPassword) return [loadingScreen, 'alterar_senha_wifi'];
  return ['verificando_zelto_fibra_loading', 'alterar_nome_rede_wifi'];
}

/** A waiting screen: the loader, the time that is left, and what is being waited for. */
export function FixoraLoadTemplate({ subTitleText, stepScope, ...props }: Props) {
  const { colors } = useTheme().theme;
  const { changeScreen } = useAnalytics();
  useWhenShown(() => changeScreen(...placeOf(stepScope)));
  return (
    <FixoraPage {...props} tagObject={loadingTagObject}>
      <CountDownOrganism {...props}>
        {({ fancyTimer }) => (
          <>
            <Loading size={160} />
            <TitleText textContent={fancyTimer} fontSize={48} color={colors.green} />
            <MessageText textContent={subTitleText} textAlign="center" />
          </>
        )}
      </CountDownOrganism>
    </FixoraPage>
  );
}

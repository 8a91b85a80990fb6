import type { ComponentProps } from 'react';

import { company } from '@/core/config/company';
import { useHardwareBack } from '@/core/navigation/back';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ButtonOutlineV2, ButtonPrimary } from '@/ui/atoms/buttons';
import { texts } from '@/ui/texts/texts';
import { useTheme } from '@/ui/theme/theme';

import { useConfirmIdentity } from '../ConfirmIdentity';
import { IdentityPage } from '../page/IdentityPage';
import { Paragraph } from '../page/pageTexts';
import { RepairTimelineOrganismV2 } from './RepairTimelineOrganismV2';
import { timelineData, timelineDataRejectOther, timelineDataSuccess } from './timelineData';
import { useLeave } from './useLeave';
import { Verdict } from './Verdict';

const timelines = {
  success: timelineDataSuccess,
  wait: timelineData,
  error: timelineDataRejectOther,
};

type Props = ComponentProps<typeof Verdict> & {
  viewTag: string;
  paragraphs?: string[];
  tryAgainConfirmDocument?: () => void;
};

/** How the analysis of a submission stands. */
function Analysis({ kind, title, viewTag, paragraphs = [], tryAgainConfirmDocument }: Props) {
  const { colors } = useTheme().theme;
  const { dateStatus } = useConfirmIdentity();
  const onNavigationRoute = useLeave();
  useHardwareBack(() => {});
  return (
    <IdentityPage
      header={texts.getConfirmIdentityAnalysisTitleText()}
      hasArrow={kind !== 'success'}
      viewTag={viewTag}
      foot={
        <>
          {tryAgainConfirmDocument && (
            <ButtonPrimary
              title={texts.getTryAgainText()}
              tagId="btn_tentar_novamente"
              onPress={tryAgainConfirmDocument}
            />
          )}
          {kind === 'error' ? (
            <ButtonOutlineV2
              title={texts.getQuitText()}
              tintColor={colors.green}
              tagId="btn_sair"
              onPress={onNavigationRoute}
            />
          ) : (
            <ButtonPrimary
              title={texts.getOkIUnderstandText()}
              tagId="btn_entendi"
              onPress={onNavigationRoute}
            />
          )}
        </>
      }
    >
      <Verdict kind={kind} title={title} />
      {paragraphs.map((text) => (
        <Paragraph key={text}>{text}</Paragraph>
      ))}
      <RepairTimelineOrganismV2 timelineData={timelines[kind](dateStatus)} />
    </IdentityPage>
  );
}

export const ConfirmIdentityAnalysisSuccess = () => (
  <Analysis
    kind="success"
    title={texts.getConfirmIdentityAnalysisSuccessTitleText()}
    viewTag="identidade_aprovada"
  />
);

export const ConfirmIdentityAnalysisInProgress = () => (
  <Analysis
    kind="wait"
    title={texts.getConfirmIdentityAnalysisInProgressTitleText()}
    viewTag="identidade_em_andamento"
  />
);

export const ConfirmIdentityAnalysisRejectOthers = ({
  navigation,
}: ScreenProps<'ConfirmIdentityAnalysisRejectOthers'>) => (
  <Analysis
    kind="error"
    title={texts.getConfirmIdentityAnalysisRejectTitleText()}
    paragraphs={[texts.getConfirmIdentityAnalysisRejectDescriptionText()]}
    viewTag="identidade_reprovada"
    tryAgainConfirmDocument={() => navigation.navigate('ConfirmIdentityInstructionsInitial')}
  />
);

export const ConfirmIdentityAnalysisRejectFraud = () => (
  <Analysis
    kind="error"
    title={texts.getConfirmIdentityAnalysisRejectTitleText()}
    paragraphs={[
      texts.getConfirmIdentityAnalysisRejectDescriptionText(),
      `${texts.getConfirmIdentityAnalysisRejectFraudNumberText()} ${company.phones.customerService}.`,
    ]}
    viewTag="identidade_reprovada_fraude"
  />
);

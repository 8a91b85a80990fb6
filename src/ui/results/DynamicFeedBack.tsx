import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import type { Navigation } from '@/core/navigation/navigation';

import { ActionBarArrow } from '../bars/actionBars';
import { RoundedCornerTemplateOrganism } from '../frames/RoundedCornerTemplateOrganism';
import { TemplateOrganism } from '../frames/TemplateOrganism';
import { DynamicFeedBackOrganism } from './DynamicFeedBackOrganism';
import { DynamicFeedBackOrganismV2 } from './DynamicFeedBackOrganismV2';
import type { FeedbackConfig } from './feedbackConfig';
import { useWayOn } from './useWayOn';

type Props = Omit<FeedbackConfig, 'onMountAction'> & {
  /** Its parameters are the result. */
  route: { params?: object };
  /** What `onMountAction` gets. */
  onMountArgs?: unknown;
  /** A record whose fields the top button's handler gets beside `navigation`. */
  onPressTopButtonArgs?: unknown;
};
type Handler = ((context?: unknown) => void) | undefined;

/**
 * The screen of a result. Props beside the route win over the fields of the result.
 * `resultScreen` offers more to a table of results; this is the screen below it.
 */
export function DynamicFeedBack({ route, onMountArgs, onPressTopButtonArgs, ...overrides }: Props) {
  const navigation = useNavigation<Navigation>();
  const result = (route.params ?? {}) as FeedbackConfig;
  const { onMountAction, onPressTopButton, onPressBottomButton, onPressChatButton } =
    result as Record<string, Handler>;

  const onMount = useEffectEvent(() => {
    onMountAction?.(onMountArgs);
  });
  // Results are built anew at each drawing: it is another one when its type or its title is.
  const { type } = result as { type?: unknown };
  useEffect(() => onMount(), [type, result.title]);

  const topArgs = typeof onPressTopButtonArgs === 'object' ? onPressTopButtonArgs : undefined;
  return (
    <DynamicFeedBackTemplate
      {...result}
      onPressTopButton={onPressTopButton && (() => onPressTopButton({ navigation, ...topArgs }))}
      onPressBottomButton={onPressBottomButton && (() => onPressBottomButton({ navigation }))}
      onPressChatButton={onPressChatButton && (() => onPressChatButton())}
      {...overrides}
    />
  );
}

function DynamicFeedBackTemplate(props: FeedbackConfig) {
  const result = useWayOn(props);
  const Body = result.dynamicV2 ? DynamicFeedBackOrganismV2 : DynamicFeedBackOrganism;
  return (
    <TemplateOrganism>
      <RoundedCornerTemplateOrganism padding={[24, 0, 24, 24]}>
        {!result.noHeader && (result.header?.() ?? <ActionBarArrow />)}
        <Body {...result} />
      </RoundedCornerTemplateOrganism>
    </TemplateOrganism>
  );
}

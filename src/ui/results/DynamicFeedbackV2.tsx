import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { RoundedCornerTemplateOrganism } from '../frames/RoundedCornerTemplateOrganism';
import { TemplateOrganism } from '../frames/TemplateOrganism';
import { DynamicFeedBackOrganismV2 } from './DynamicFeedBackOrganismV2';
import type { FeedbackV2Attributes } from './feedbackConfig';
import { useWayOn } from './useWayOn';

/** The screen of a second-generation result; `onComponentDidMount` runs at every focus. */
export function DynamicFeedbackV2(props: FeedbackV2Attributes) {
  const result = useWayOn(props);
  // Configurations are built anew at each drawing; the first one's handler stays.
  const [onFocus] = useState(() => props.onComponentDidMount);
  useFocusEffect(
    useCallback(() => {
      onFocus?.();
    }, [onFocus]),
  );
  return (
    <TemplateOrganism>
      <RoundedCornerTemplateOrganism padding={[24, 0, 24, 24]}>
        <DynamicFeedBackOrganismV2 {...result} />
      </RoundedCornerTemplateOrganism>
    </TemplateOrganism>
  );
}

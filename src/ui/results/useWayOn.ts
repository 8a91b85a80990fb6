import { useNavigation } from '@react-navigation/native';

import { exitToHome } from '@/core/navigation/exits';
import type { Navigation } from '@/core/navigation/navigation';

import { texts } from '../texts/texts';
import { images } from '../theme/images';
import type { FeedbackConfig } from './feedbackConfig';

/**
 * A result without a word or a button, such as that of an unknown type, would leave the customer
 * on an empty screen: it says so and leads home.
 */
export function useWayOn<Result extends FeedbackConfig>(result: Result): Result {
  const navigation = useNavigation<Navigation>();
  const { title, subtitle = '', middleContent, keyValues = [] } = result;
  const hasWords = Boolean(title) || subtitle.length > 0 || keyValues.length > 0;
  const hasButton = Object.entries(result).some(
    ([field, value]) => /^onPress.*Button$/.test(field) && value !== undefined,
  );
  if (hasWords || middleContent || hasButton) return result;
  return {
    ...result,
    image: images.insucesso,
    title: texts.getSomethingWentWrongMessageText(),
    topButtonTitle: texts.getGoHomeText(),
    onPressTopButton: () => exitToHome(navigation),
  };
}

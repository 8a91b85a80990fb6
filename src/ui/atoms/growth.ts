import { Platform, type TextStyle } from 'react-native';

/** At this size nearly every word still fits into a line of a small phone. */
const LARGEST = 40;

/** Large texts grow with the system's text size no further than their words fit, instead of breaking them. */
export function growth(fontSize = 14) {
  const limit = Math.max(1, LARGEST / fontSize);
  // Browsers follow the system up to twice the size.
  const inBrowser = Platform.OS === 'web' && limit < 2;
  const textSizeAdjust = `calc(100% * min(env(preferred-text-scale, 1), ${limit}))`;
  return {
    maxFontSizeMultiplier: limit,
    style: inBrowser ? ({ textSizeAdjust } as TextStyle) : undefined,
  };
}

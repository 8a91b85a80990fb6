import { useEffect } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/** VoiceOver does not heed `aria-live`: what speaks by coming up is handed to it here. */
export function announce(text: string) {
  if (Platform.OS === 'ios') AccessibilityInfo.announceForAccessibility(text);
}

export function useAnnouncement(text: string | false = false) {
  useEffect(() => {
    if (text !== false) announce(text);
  }, [text]);
}

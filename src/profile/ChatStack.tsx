import { type Inside, stackOf } from '@/core/navigation/navigation';
import type { ChatStart } from '@/ui/contact/useChat';

import { type ChatFeedbackParams, ChatFeedbackScreen } from './chat/ChatFeedbackScreen';
import { ChatMessageScreen } from './chat/ChatMessageScreen';

declare module '@/core/navigation/navigation' {
  interface RouteParams {
    Chat: Inside;
    ChatMessagesScreen: ChatStart;
    ChatFeedbackScreen: ChatFeedbackParams;
  }
}

export const ChatStack = stackOf({ ChatMessagesScreen: ChatMessageScreen, ChatFeedbackScreen });

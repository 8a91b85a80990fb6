import { bySegment, clickTag, fixedTag, screenTag } from '@/core/analytics/tagTable';

// In the chat an event is named like its category.
type Category = ReturnType<typeof bySegment>;
const click = (category: Category) => (caption: string, isCompany?: boolean) =>
  clickTag(category(isCompany), category)(caption, isCompany);

const chat = bySegment('app_ptv_chat');
export const tagScreenChatMessage = screenTag(chat);
export const tagClickChatMessage = click(chat);
export const tagFillChatMessage = (isCompany?: boolean) =>
  fixedTag(chat(isCompany), chat, 'campo_mensagem_chat', 'preencheu')(isCompany);

const waitLine = bySegment('app_ptv_chat_fila_espera');
export const tagScreenChatWaitLine = screenTag(waitLine);
export const tagClickChatWaitLine = click(waitLine);

export const noAnswerUser = bySegment('app_ptv_chat_finalizou_ausencia_user');
export const tagScreenNoAnswerUser = screenTag(noAnswerUser);
export const tagClickNoAnswerUser = click(noAnswerUser);

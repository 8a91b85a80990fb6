import { bySegment, clickTag, fixedTag } from '@/core/analytics/tagTable';

const reasonOf = (type?: string) =>
  ['AGENT', 'GENERIC_ERROR'].includes(type ?? '') ? 'algo_deu_errado' : 'fora_de_horario';
const categoryOf = (type?: string) => bySegment(`app_ptv_chat_${reasonOf(type)}`);

// The sheet that says why no conversation starts. `type` is the reason as `useChat` tells it.

export const tagVisualizeBSChatNotAvailable = (event: string, type?: string, isCompany?: boolean) =>
  fixedTag(event, categoryOf(type), `modal_${reasonOf(type)}`, 'visualizou')(isCompany);

export const tagClickBSChatNotAvailable = (
  event: string,
  caption: string,
  type?: string,
  isCompany?: boolean,
) => clickTag(event, categoryOf(type))(caption, isCompany);

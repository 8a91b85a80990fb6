import { genericClick, normalizeTag } from '@/core/analytics/events';
import { bySegment } from '@/core/analytics/tagTable';

const name = 'app_ptv_selecione_seu_produto';
const category = bySegment(name);

export const tagGenericClick = (label: string, isCompany?: boolean) =>
  genericClick(name, `btn_${normalizeTag(label)}`, category(isCompany), 'clicou');

/** A click on a screen that leads to another app, or to its site where it is not installed. */
export function tagRedirectClick(
  label: string,
  isCompany: boolean | undefined,
  hasAppInstalled: boolean,
  isTessivo: boolean,
) {
  const place = `${hasAppInstalled ? '_app' : '_site'}${isTessivo ? '_tessivo' : ''}`;
  genericClick(
    `app_ptv_suporte_tecnico${place}`,
    `btn_${normalizeTag(label)}`,
    bySegment(`app_ptv_suporte_tecnico${place}`)(isCompany),
    'clicou',
  );
}

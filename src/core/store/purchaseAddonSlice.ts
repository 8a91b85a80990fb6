/*
 * Holds what is being bought, the context of that purchase and the FTTR status, each set by its
 * own action without touching the others. Nothing here empties them together: whoever ends a
 * purchase has to clear each field.
 */
import { SET_ADDON_INFO_CONTEXT, SET_ADDON_INFO_PURCHASE, SET_FTTR_FEEDBACK } from './actionTypes';
import type { AddonPurchaseContext, AddonPurchaseInfo, FttrStatus } from './records';

/** The add-on purchase in progress, which must survive the hosted card page. */
export type PurchaseAddonState = {
  infoPurchase: AddonPurchaseInfo | null;
  infoContext?: AddonPurchaseContext;
  fttrStatus: FttrStatus;
};

/**
 * Null clears the purchase, whereas the context below is cleared with undefined.
 */
export const setAddonInfoPurchase = (infoPurchase: AddonPurchaseInfo | null) =>
  ({ type: SET_ADDON_INFO_PURCHASE, infoPurchase }) as const;

export const setAddonInfoContext = (infoContext?: AddonPurchaseContext) =>
  ({ type: SET_ADDON_INFO_CONTEXT, infoContext }) as const;

export const setFTTRFeedback = (hasFTTR: FttrStatus) =>
  ({ type: SET_FTTR_FEEDBACK, hasFTTR }) as const;

type Action = ReturnType<
  typeof setAddonInfoPurchase | typeof setAddonInfoContext | typeof setFTTRFeedback
>;

const atStart: PurchaseAddonState = { infoPurchase: null, fttrStatus: '' };

export function purchaseAddonReducer(state = atStart, action: Action): PurchaseAddonState {
  switch (action.type) {
    case SET_ADDON_INFO_PURCHASE:
      return { ...state, infoPurchase: action.infoPurchase };
    case SET_ADDON_INFO_CONTEXT:
      return { ...state, infoContext: action.infoContext };
    case SET_FTTR_FEEDBACK:
      // The action calls the value hasFTTR, but it is a status and not a boolean.
      return { ...state, fttrStatus: action.hasFTTR };
    default:
      return state;
  }
}

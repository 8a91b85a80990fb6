/** Results of a change of address, shown by the screen "ChangeAddressFeedback". */
export const CHANGE_ADDRESS_FAIL_BLOCK_BY_ORDER_TYPE = 'CHANGE_ADDRESS_FAIL_BLOCK_BY_ORDER_TYPE';
export const HAS_NO_MUDEND = 'HAS_NO_MUDEND';
export const HAS_VOIP = 'HAS_VOIP';
export const HAS_FINANCIAL_BLOCK = 'HAS_FINANCIAL_BLOCK';
export const HAS_OPEN_MUDEND = 'FAIL_OPEN_MUDEND';
export const AVOID_BEING_WITHOUT_INTERNET = 'AVOID_BEING_WITHOUT_INTERNET';

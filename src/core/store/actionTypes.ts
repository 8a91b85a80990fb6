export const REQUEST_FETCH_PENDING = 'request_fetch_pending';
export const REQUEST_FETCH_SUCCESS = 'request_fetch_success';
export const REQUEST_FETCH_ERROR = 'request_fetch_error';
export const SET_REQUEST_STATUS_FILTER = 'request_status_filter';
export const SET_REQUEST_PERIOD_FILTER = 'request_period_filter';
export const SET_REQUEST_REASON_FILTER = 'request_reason_filter';
export const CLEAR_FILTER = 'clear_filter';

export const SET_FIXORA_ORIGIN = 'fixora_origin';
export const SET_FIXORA_PROTOCOL_NUMBER = 'fixora_protocol_number';
export const SET_FIXORA_TIMERS = 'fixora_timers';

export const SET_SELECTED_CONTRACT = 'selected_contract';
export const SET_PAYMENT_METHOD = 'payment_method';
export const UPDATE_PAYMENT_METHOD = 'update_payment_method';
export const SET_CONTRACTS = 'set_contracts';
export const UPDATE_CONTRACTS = 'update_contracts';
export const UPDATE_INVOICE = 'update_invoice';
export const SET_VERSION_UPDATE_REQUESTED = 'SET_VERSION_UPDATE_REQUESTED';

/** Empties every slice. */
export const RESET_STORE = 'reset_store';

export const NETWORK_DEVICES_PENDING = 'network_devices_pending';
export const NETWORK_DEVICES_SUCCESS = 'network_devices_success';
export const NETWORK_DEVICES_ERROR = 'network_devices_error';
export const CHANGE_PASSWORD_RESET = 'change_password_reset';

export const SCHEDULE_SLOTS_SUCCESS = 'schedule_slots_success';
export const SCHEDULE_SLOTS_ERROR = 'schedule_slots_error';
export const SCHEDULE_CONFIRMATION_ERROR = 'schedule_confirmation_error';
export const SCHEDULE_CONFIRMATION_CLEAR_ERROR = 'schedule_confirmation_clear_error';
export const REPAIR_GPON = 'repair_gpon';

export const SET_ADDON_INFO_PURCHASE = 'set_info_purchase';
export const SET_ADDON_INFO_CONTEXT = 'set_info_context';
export const SET_FTTR_FEEDBACK = 'set_fttr_feedback';

export const SET_LAST_LINK = 'set_last_link';

export const SET_ALERTS_BLOCK_MESSAGE = 'set_alerts_block_message';

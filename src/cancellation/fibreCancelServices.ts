import { get } from '@/core/http/client';
import { ENV_CONSTANTS } from '@/core/http/endpoints';

const { URL } = ENV_CONSTANTS;

/** The next due date, "10/02/2027", of the contract with this `billInfo`. */
export const getDomDateInfo = (billInfo: string) =>
  get<{ dueDateInfo?: { dueDate?: string } } | undefined>(URL.DOM_DATE_INFO, {
    headers: { billInfo },
  });

/** Addresses also come from outside, and a "javascript:" one would run as the app's own code. */
export function assertWebAddress(url: string) {
  if (!/^https?:\/\//i.test(url)) throw new Error('The in-app browser opens web addresses only');
}

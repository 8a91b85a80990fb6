export type ParsedDeepLink = {
  scheme: string;
  /** The first segment of the path. */
  type?: string;
  /** The segments after it. */
  values: string[];
  /** The app was not running before. */
  hasStartedApp?: boolean;
};

/** portavo://fatura/G1/P1, or https://host/fatura/G1/P1. Nothing is decoded: a "?" stays in its segment. */
export function parseLink(link: string): ParsedDeepLink {
  const [scheme = ''] = link.split(':/');
  const isWebLink = link.startsWith('https://');
  const path = link.replace(/\/+/g, '/');
  const [first = '', type, ...values] = (isWebLink ? path.replace('https:/', '') : path).split('/');
  return { scheme: isWebLink ? first : scheme, type, values };
}

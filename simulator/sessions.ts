import { randomUUID } from 'node:crypto';

import { company } from '../src/core/config/company.ts';
import type { CustomerName } from './company/customers.ts';

export type Session = {
  name: CustomerName;
  refreshToken: string;
  /** What the app called this sign-in; every request names it. */
  attempt: string;
  /** Each access token with the moment at which it expires. */
  accessTokens: Map<string, number>;
  /** Another sign-in of the same customer has taken its place. */
  isReplaced: boolean;
};

export const TOKEN_SECONDS = 3600;
const TOKEN_LENGTH = randomUUID().length;

/** The sign-ins of one world. */
export class Sessions {
  private all: Session[] = [];

  open(name: CustomerName, now: Date, attempt: string = randomUUID()) {
    for (const session of this.all) if (session.name === name) session.isReplaced = true;
    const session: Session = {
      name,
      refreshToken: randomUUID(),
      attempt,
      accessTokens: new Map(),
      isReplaced: false,
    };
    this.all.push(session);
    return { session, accessToken: this.renew(session, now) };
  }

  renew(session: Session, now: Date) {
    const token = randomUUID();
    session.accessTokens.set(token, now.getTime() + TOKEN_SECONDS * 1000);
    return token;
  }

  /** The session of an "Authorization" header, or the status that the app gets without one. */
  find(authorization: string | undefined, now: Date): Session | 401 | 460 {
    const token = authorization && readToken(authorization);
    const session = this.all.find(({ accessTokens }) => accessTokens.has(token ?? ''));
    if (!session) return 401;
    if (session.isReplaced) return 460;
    return (session.accessTokens.get(token ?? '') ?? 0) > now.getTime() ? session : 401;
  }

  byRefreshToken = (token: string) =>
    this.all.find(({ refreshToken, isReplaced }) => refreshToken === token && !isReplaced);

  end(session: Session) {
    this.all = this.all.filter((other) => other !== session);
  }

  /** Lets all access tokens expire; with the refresh tokens nothing but a new sign-in helps. */
  expire(withRefreshTokens: boolean) {
    for (const session of this.all) {
      for (const token of session.accessTokens.keys()) session.accessTokens.set(token, 0);
      if (withRefreshTokens) session.refreshToken = randomUUID();
    }
  }
}

/** Local builds send the token as it is, all others scrambled and with a random end. */
function readToken(authorization: string) {
  if (authorization.length === TOKEN_LENGTH) return authorization;
  const key = company.scrambleKey;
  return Array.from(Buffer.from(authorization, 'base64').subarray(0, TOKEN_LENGTH), (byte, index) =>
    String.fromCharCode(byte ^ key.charCodeAt(index % key.length)),
  ).join('');
}

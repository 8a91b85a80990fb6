// What the client announces; apart from it, so that whoever listens does not load it.

/** The session is lost: {refreshTokenExpired, signoutBySingleLogin}. */
export const RESIGNIN_EVENT = 'RESIGNIN_EVENT';
export const MAINTENANCE_EVENT = 'MAINTENANCE_EVENT';

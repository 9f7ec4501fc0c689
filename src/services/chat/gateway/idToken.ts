import { makeChatDebug } from '@/services/chat/chatDebug';

const debug = makeChatDebug('gateway');

/** In seconds since the epoch. */
interface TokenTimes {
  exp: number;
  iat: number;
  auth_time: number;
}

/** Reads an ID token without checking its signature. */
export const jwtDecode = (token: string): TokenTimes | undefined => {
  try {
    const payload = token.split('.')[1] ?? '';
    return JSON.parse(atob(payload.replaceAll('-', '+').replaceAll('_', '/')));
  } catch (failure) {
    debug.error('error decoding user auth token: ', failure);
    return undefined;
  }
};

export const isTokenExpired = (token: string, leeway = 0) => {
  const times = jwtDecode(token);
  return times !== undefined && times.exp * 1000 - leeway <= Date.now();
};

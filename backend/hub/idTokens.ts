import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';

const HOUR_IN_SECONDS = 3600;

export type IdTokenClaims = Record<string, unknown> & {
  sub: string;
  auth_time: number;
  iat: number;
  exp: number;
};

const toPart = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');
const HEADER = toPart({ alg: 'HS256', typ: 'JWT' });

/** ID tokens, signed under a secret that never leaves this process. After a restart the apps fetch new ones. */
export const createIdTokens = () => {
  const secret = randomBytes(32);
  const signatureOf = (text: string) => createHmac('sha256', secret).update(text).digest();
  return {
    issue: (uid: string, claims: Record<string, unknown>, signedInAt: number) => {
      const iat = Math.floor(Date.now() / 1000);
      const payload: IdTokenClaims = {
        ...claims,
        sub: uid,
        user_id: uid,
        auth_time: Math.floor(signedInAt / 1000),
        iat,
        exp: iat + HOUR_IN_SECONDS,
      };
      const text = `${HEADER}.${toPart(payload)}`;
      return { idToken: `${text}.${signatureOf(text).toString('base64url')}`, claims: payload };
    },
    /** Returns undefined for a forged or an expired token. */
    read: (idToken: string): IdTokenClaims | undefined => {
      const [header, payload = '', signature = ''] = idToken.split('.');
      const given = Buffer.from(signature, 'base64url');
      const wanted = signatureOf(`${header}.${payload}`);
      if (given.length !== wanted.length || !timingSafeEqual(given, wanted)) return undefined;
      const claims = JSON.parse(Buffer.from(payload, 'base64url').toString()) as IdTokenClaims;
      return claims.exp * 1000 > Date.now() ? claims : undefined;
    },
  };
};

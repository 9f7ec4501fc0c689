import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { text } from 'node:stream/consumers';
import type { Hub } from '@backend/hub/hub';
import type { ProviderProof, SignedIn } from '@/wire/protocol';

const toTokens = ({ user, idToken, refreshToken, isNewUser, providerId }: SignedIn) => ({
  providerId: providerId ?? 'custom',
  localId: user.uid,
  idToken,
  refreshToken,
  expiresIn: '3600',
  isNewUser,
});

const handlers: [path: string, handler: (hub: Hub, body: Record<string, string>) => object][] = [
  [
    'accounts:signInWithCustomToken',
    ({ accounts }, { token = '' }) => toTokens(accounts.signIn({ way: 'customToken', token })),
  ],
  [
    'accounts:signInWithPassword',
    ({ accounts }, { email = '', password = '' }) =>
      toTokens(accounts.signIn({ way: 'password', email, password })),
  ],
  [
    'accounts:signInWithIdp',
    ({ accounts }, { postBody = '' }) => {
      const { providerId, ...given } = Object.fromEntries(new URLSearchParams(postBody));
      const proof = {
        providerId,
        idToken: given.id_token,
        accessToken: given.access_token,
        nonce: given.nonce,
      };
      return toTokens(accounts.signIn({ way: 'provider', proof: proof as ProviderProof }));
    },
  ],
  [
    'accounts:lookup',
    ({ accounts }, { idToken = '' }) => {
      const account = accounts.verify(idToken);
      return { users: [{ ...account, localId: account?.uid, providerUserInfo: [] }] };
    },
  ],
  [
    'accounts:update',
    ({ accounts }, { idToken = '', displayName, email }) =>
      accounts.change(idToken, email ? { email } : { displayName: displayName ?? '' }),
  ],
  [
    '/v1/token',
    ({ accounts }, body) => {
      const signedIn = accounts.signIn({ way: 'refresh', refreshToken: body.refresh_token ?? '' });
      const { idToken, refreshToken } = signedIn;
      return { id_token: idToken, access_token: idToken, refresh_token: refreshToken, expires_in: '3600' };
    },
  ],
];

/** Starts a server that handles the few requests of the real sign-in SDK, with the local accounts. */
export const speakSignIn = async (hub: Hub) => {
  const server = createServer(async (request, response) => {
    const body = await text(request);
    const isJson = request.headers['content-type']?.includes('json');
    const params = isJson ? JSON.parse(body) : Object.fromEntries(new URLSearchParams(body));
    const reply = (status: number, value: object) =>
      response
        .writeHead(status, { 'content-type': 'application/json', connection: 'close' })
        .end(JSON.stringify(value));
    try {
      const [, handler] = handlers.find(([path]) => request.url?.includes(path)) ?? [];
      if (!handler) return reply(404, { error: { code: 404, message: `NO ${request.url}` } });
      reply(200, handler(hub, params));
    } catch {
      reply(400, { error: { code: 400, message: 'INVALID_LOGIN_CREDENTIALS' } });
    }
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const { port } = server.address() as AddressInfo;
  return {
    address: `http://127.0.0.1:${port}`,
    close: () => new Promise((resolve) => server.close(resolve)),
  };
};

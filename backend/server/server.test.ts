import { mkdir, mkdtemp, readFile, rm, symlink, writeFile } from 'node:fs/promises';
import { type OutgoingHttpHeaders, request } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import { WebSocket as NodeSocket } from 'ws';
import { createRpcClient } from '@/services/cloud/local/rpcClient';
import { webSocketTransport } from '@/services/cloud/local/webSocketTransport';
import { type ServerOptions, startServer } from './server';

let folder: string;
let endings: (() => Promise<void> | void)[] = [];
beforeEach(async () => {
  folder = await mkdtemp(join(tmpdir(), 'server-test-'));
  jest.spyOn(console, 'log').mockImplementation();
});
afterEach(async () => {
  for (const end of endings.reverse()) await end();
  endings = [];
  await rm(folder, { recursive: true });
  jest.restoreAllMocks();
});

const start = async (options: Partial<ServerOptions> = {}) => {
  const server = await startServer({ port: 0, smsCodes: true, ...options });
  endings.push(server.close);
  return server;
};
const openWindow = (address: string) => {
  const socket = NodeSocket as unknown as typeof WebSocket;
  const rpc = createRpcClient(webSocketTransport(`${address.replace('http', 'ws')}/live`, socket));
  endings.push(() => rpc.close());
  return rpc;
};
const signIn = async (address: string, phoneNumber = '+15550100') => {
  const rpc = openWindow(address);
  await rpc.request('sendSmsCode', { phoneNumber });
  const { code } = await (await fetch(`${address}/sms-codes/${phoneNumber}`)).json();
  const { user, idToken, refreshToken } = await rpc.request('signIn', { way: 'smsCode', phoneNumber, code });
  return { rpc, uid: user.uid, idToken, refreshToken };
};
/** Unlike `fetch` it sends any path and header as given. */
const statusOf = (address: string, path: string, headers: OutgoingHttpHeaders = {}) =>
  new Promise<number | undefined>((resolve, reject) => {
    request(address, { path, headers }, (response) => resolve(response.resume().statusCode))
      .on('upgrade', (response, socket) => resolve(socket.destroy() && response.statusCode))
      .on('error', reject)
      .end();
  });

test('only pages from this machine can send requests and open connections', async () => {
  const { address } = await start();
  const path = '/v1/no-such-thing';
  const upgrade = {
    connection: 'Upgrade',
    upgrade: 'websocket',
    'sec-websocket-version': '13',
    'sec-websocket-key': 'MDEyMzQ1Njc4OWFiY2RlZg==',
  };
  const sockets = ['/live', '/socket.io/?EIO=4&transport=websocket'];
  expect(await statusOf(address, path, { origin: 'http://localhost:8081' })).toBe(404);
  for (const socket of sockets) expect(await statusOf(address, socket, upgrade)).toBe(101);

  const strangers: OutgoingHttpHeaders[] = [
    { origin: 'http://evil.example' },
    { origin: 'http://localhost.evil.example' },
    { origin: 'null' },
    { host: 'evil.example:4800' },
  ];
  for (const headers of strangers) {
    expect(await statusOf(address, path, headers)).toBe(403);
    for (const socket of sockets)
      expect(await statusOf(address, socket, { ...upgrade, ...headers }).catch(() => 'cut')).not.toBe(101);
  }
});

test('a user can upload only to their own folder, and a video can be requested in parts', async () => {
  const { address } = await start();
  const { uid, idToken } = await signIn(address);
  const upload = (name: string, type = 'video/mp4', token = idToken) =>
    fetch(`${address}/files/users/${name}`, {
      method: 'POST',
      body: 'moving pictures',
      headers: { 'content-type': type, authorization: `Bearer ${token}` },
    });
  const { downloadUrl } = await (await upload(`${uid}/film.mp4`)).json();
  const parts: [range: string, status: number, text: string][] = [
    ['', 200, 'moving pictures'],
    ['bytes=7-10', 206, 'pict'],
    ['bytes=7-', 206, 'pictures'],
    ['bytes=-4', 206, 'ures'],
    ['bytes=99-', 416, ''],
  ];
  for (const [range, status, text] of parts) {
    const part = await fetch(downloadUrl, { headers: { range } });
    expect([range, part.status, await part.text()]).toEqual([range, status, text]);
    expect(part.headers.get('content-type')).toBe('video/mp4');
  }

  expect((await upload('somebody-else/film.mp4')).status).toBe(403);
  expect((await upload(`${uid}/..%2Fsomebody-else%2Ffilm.mp4`)).status).toBe(403);
  expect((await upload(`${uid}/film.mp4`, 'video/mp4', 'forged')).status).toBe(401);
  expect((await upload(`${uid}/page.html`, 'text/html')).status).toBe(400);
  expect((await upload(`${uid}/drawing.svg`, 'image/svg+xml')).status).toBe(400);
  expect(await statusOf(address, '/v1/orders', { 'content-length': 2_000_000 })).toBe(400);
});

test('every page URL returns the web app, and no file outside its folder is served', async () => {
  const web = join(folder, 'dist');
  await mkdir(web);
  await writeFile(join(web, 'index.html'), 'the app');
  await writeFile(join(folder, 'secret.txt'), 'secret');
  await symlink(join(folder, 'secret.txt'), join(web, 'link.txt'));
  const { address } = await start({ web });
  for (const page of ['/', '/shop', '/@ann', '/%'])
    expect([page, await (await fetch(address + page)).text()]).toEqual([page, 'the app']);
  for (const path of [
    '/missing.js',
    '/link.txt',
    '/../secret.txt',
    '/..%2Fsecret.txt',
    '/%2e%2e/secret.txt',
    '/media/..%2Findex.ts',
    '/media/%00.png',
    '/files/..%2Fsecret.txt',
  ])
    expect([path, await statusOf(address, path)]).toEqual([path, 404]);
});

test('only images of this server are resized, and no other URL is requested', async () => {
  const { address } = await start();
  const { uid, idToken } = await signIn(address);
  const picture = await sharp({ create: { width: 200, height: 100, channels: 3, background: 'teal' } })
    .png()
    .toBuffer();
  const uploaded = await fetch(`${address}/files/users/${uid}/teal.png`, {
    method: 'POST',
    body: new Uint8Array(picture),
    headers: { 'content-type': 'image/png', authorization: `Bearer ${idToken}` },
  });
  const { downloadUrl } = await uploaded.json();
  const resize = (url: string, width = '78.75') =>
    fetch(`${address}/images:resize?${new URLSearchParams({ url, width, height: '50' })}`);

  const small = await resize(`${downloadUrl}#LEHV6nWB2yk8`);
  const { width, height } = await sharp(await small.arrayBuffer()).metadata();
  expect([width, height]).toEqual([100, 50]);

  expect((await resize(downloadUrl, '99999')).status).toBe(400);
  const { port } = new URL(address);
  for (const foreign of [
    'http://example.com/teal.png',
    downloadUrl.replace(port, '1'),
    downloadUrl.replace('127.0.0.1', '127.0.0.1@example.com'),
    downloadUrl.replace('http:', 'file:'),
    `${address}/v1/commons/server-timestamp`,
    '',
  ])
    expect([foreign, (await resize(foreign)).status]).toEqual([foreign, 404]);
});

test('data that is saved in a file is restored after a restart, even on another port', async () => {
  const data = join(folder, 'market.json');
  const first = await startServer({ port: 0, data, smsCodes: true });
  const { rpc, uid, idToken, refreshToken } = await signIn(first.address);
  const uploaded = await fetch(`${first.address}/files/users/${uid}/me.png`, {
    method: 'POST',
    body: 'me',
    headers: { 'content-type': 'image/png', authorization: `Bearer ${idToken}` },
  });
  const { downloadUrl: avatar } = await uploaded.json();
  const path = `profiles/${uid}`;
  await rpc.request('commit', { writes: [{ kind: 'set', path, data: { avatar } }] });
  rpc.close();
  await first.close();
  // One clip as older versions stored it.
  const saved = await readFile(data, 'utf8');
  await writeFile(data, saved.replace('"http://local.backend"', '"http://127.0.0.1:1"'));

  const second = await start({ data });
  const window = openWindow(second.address);
  expect((await window.request('signIn', { way: 'refresh', refreshToken })).user.uid).toBe(uid);
  const { data: profile } = await window.request('readDocument', { path });
  expect(profile?.avatar).toBe(avatar.replace(first.address, second.address));
  expect(await (await fetch(String(profile?.avatar))).text()).toBe('me');
  const clips = await fetch(`${second.address}/clips/listMediabyType`, { method: 'POST', body: '{}' });
  const { items } = await clips.json();
  expect(new Set(items.map(({ cdnUrl }: { cdnUrl: string }) => cdnUrl))).toEqual(new Set([second.address]));
});

test('the clips and analytics services refuse a body that is not an object, and events that are not an array', async () => {
  const { address } = await start();
  for (const path of ['/clips/listMediabyID', '/analytics', '/v1/sdk_exception', '/v1/initialize'])
    for (const body of ['null', '[]', 'no JSON']) {
      const { status } = await fetch(address + path, { method: 'POST', body });
      expect([path, body, status]).toEqual([path, body, 400]);
    }
  for (const batch of [7, { length: 1 }, [null]]) {
    const { status } = await fetch(`${address}/analytics`, {
      method: 'POST',
      body: JSON.stringify({ batch }),
    });
    expect([batch, status]).toEqual([batch, 400]);
  }
});

import { filter, firstValueFrom } from 'rxjs';
import { startServer } from './server';

let server: Awaited<ReturnType<typeof startServer>>;
beforeAll(async () => {
  server = await startServer({ port: 0 });
});
afterAll(() => server.close());

const SELLER = 'mossandclay';
const post = (path: string, body: object, uid?: string) => {
  const { accounts } = server.market;
  const token = uid && accounts.signIn({ way: 'customToken', token: accounts.customToken(uid) }).idToken;
  return fetch(`${server.address}/clips${path}`, {
    method: 'POST',
    headers: { authorization: token ?? '' },
    body: JSON.stringify(body),
  });
};
const put = (address: string, type = 'video/mp4') =>
  fetch(address, { method: 'PUT', headers: { 'content-type': type }, body: 'a short film' });
const fileMeta = { fileCategory: 'clips' };

test('a clip is uploaded once, processed and edited, and its seller cannot fake its owner or status', async () => {
  const lies = { sellerId: 'loomhouse', status: 'processed', videoURL: '/media/other.mp4' };
  const announced = await post(
    '/upload',
    { fileName: 'take.webm', fileMeta, metaData: { videoTitle: 'Wet clay', ...lies } },
    SELLER,
  );
  const { uploadFileUrl, clip } = await announced.json();
  const names = { id: SELLER, metaIdentifier: clip.metaIdentifier };
  const update = async (metaData: object) =>
    (await post('/updateMedia', { ...names, metaData }, SELLER)).status;
  const read = async () => (await (await post('/mediabyID', names)).json()).metaData;
  expect(clip.metaData).toMatchObject({ sellerId: SELLER, status: 'uploading', isPrivate: false });
  expect(await update({ status: 'uploaded' })).toBe(400);
  await update(lies);
  expect(await read()).toEqual(clip.metaData);

  expect((await put(uploadFileUrl, 'image/png')).status).toBe(400);
  expect((await put(uploadFileUrl, 'video/webm')).status).toBe(200);
  expect((await put(uploadFileUrl)).status).toBe(403);
  await update({ ...clip.metaData, status: 'uploaded' });
  expect((await read()).status).toBe('uploaded');
  const { changes$, documents } = server.market;
  const stored = () => documents.get(`clips/${clip.metaIdentifier}`)?.metaData as { status: string };
  await firstValueFrom(changes$.pipe(filter(() => stored().status === 'processed')));

  const processed = await read();
  const part = await fetch(clip.cdnUrl + processed.processedURL, { headers: { range: 'bytes=2-6' } });
  expect([part.status, await part.text()]).toEqual([206, 'short']);
  expect([processed.processedURL, part.headers.get('content-type')]).toEqual([
    expect.stringMatching(/\.webm$/),
    'video/webm',
  ]);
  const edit = { videoTitle: 'Dry clay', isPrivate: true };
  await update({ ...edit, status: 'uploaded', createdAt: { seconds: 1, nanoseconds: 0 } });
  expect(await read()).toEqual({ ...processed, ...edit });
}, 20_000);

const seeded = { id: SELLER, metaIdentifier: 'glaze-in-the-sun' };
test.each([
  ['/upload', undefined, { fileMeta, metaData: {} }, 401],
  ['/upload', 'wren', { fileMeta, metaData: {} }, 403],
  ['/upload', SELLER, { fileMeta: { fileCategory: 'songs' }, metaData: {} }, 400],
  ['/updateMedia', undefined, { ...seeded, metaData: {} }, 401],
  ['/updateMedia', 'loomhouse', { ...seeded, metaData: {} }, 403],
  ['/updateMedia', 'loomhouse', { ...seeded, id: 'loomhouse', metaData: {} }, 404],
  ['/updateMedia', SELLER, { ...seeded, metaData: { products: 'all' } }, 400],
  ['/upload', SELLER, { fileMeta, metaData: { products: [{ id: 'mug', name: { a: 1 } }] } }, 400],
  ['/updateMedia', SELLER, { ...seeded, metaData: { products: Array(100).fill({ id: 'mug' }) } }, 400],
])('%s refuses the user %s with the body %j', async (path, uid, body, status) => {
  expect((await post(path, body, uid)).status).toBe(status);
});

test('an uploaded image is served, can be confirmed only by its owner, and is not listed as a clip', async () => {
  const clipCount = async () => (await (await post('/listMediabyID', { id: SELLER }, SELLER)).json()).count;
  const before = await clipCount();
  const announced = await post('/upload', { fileMeta: { fileCategory: 'generic' }, metaData: {} }, SELLER);
  const { uploadFileUrl, image } = await announced.json();
  const confirm = async (id: string) =>
    (await post('/updateMedia', { id, metaIdentifier: image.metaIdentifier, metaData: {} }, id)).status;
  expect(await confirm(SELLER)).toBe(400);
  expect((await put(uploadFileUrl, 'image/png')).status).toBe(200);
  expect([await confirm('loomhouse'), await confirm(SELLER)]).toEqual([404, 200]);
  expect((await fetch(image.cdnUrl + image.metaData.imageURL)).headers.get('content-type')).toBe('image/png');
  expect(await clipCount()).toBe(before);
});

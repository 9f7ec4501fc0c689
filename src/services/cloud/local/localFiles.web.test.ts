import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { text } from 'node:stream/consumers';
import { createLocalFiles } from './localFiles';

const allowAll = {
  'access-control-allow-origin': '*',
  'access-control-allow-headers': 'authorization, content-type',
};

test('a file is uploaded with the user’s token, reports its progress, and can be cancelled', async () => {
  const received: unknown[] = [];
  const server = createServer(async (request, response) => {
    if (request.method === 'OPTIONS') return response.writeHead(204, allowAll).end();
    const { authorization, 'content-type': type } = request.headers;
    received.push([request.method, request.url, authorization, type, await text(request)]);
    const isRefused = request.url?.includes('noah');
    const answer = isRefused ? { error: { message: 'Not yours.' } } : { downloadUrl: 'http://files/1' };
    response.writeHead(isRefused ? 403 : 200, allowAll).end(JSON.stringify(answer));
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const { port } = server.address() as AddressInfo;
  const files = createLocalFiles(`http://127.0.0.1:${port}/files`, async () => 'token');
  const picture = new Blob(['pixels'], { type: 'image/png' });

  const upload = files.ref('users/mia/a b.png').put(picture);
  const onProgress = jest.fn();
  upload.onProgress(onProgress);
  expect(await upload).toEqual({ downloadUrl: 'http://files/1' });
  expect(onProgress).toHaveBeenCalledWith({
    bytesTransferred: expect.any(Number),
    totalBytes: expect.any(Number),
  });
  expect(received).toEqual([['POST', '/files/users/mia/a%20b.png', 'Bearer token', 'image/png', 'pixels']]);

  await expect(files.ref('users/noah/1.png').put(picture)).rejects.toMatchObject({
    code: 'storage/unauthorized',
    message: 'Not yours.',
  });
  const cancelled = files.ref('users/mia/2.png').put(picture);
  cancelled.cancel();
  await expect(cancelled).rejects.toMatchObject({ code: 'storage/canceled' });
  expect(() => files.ref('users/mia/../noah/1.png')).toThrow('Not the path of a file');
  server.close();
});

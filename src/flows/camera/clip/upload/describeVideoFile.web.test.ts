import { describeVideoFile } from './describeVideoFile';

test.each([
  ['video/webm; codecs="vp8, opus"', '3f.webm', 'video/webm'],
  ['video/mp4;codecs=avc1,opus', '3f.mp4', 'video/mp4'],
  ['video/quicktime', '3f.mov', 'video/quicktime'],
])('a browser’s video of the type %s is uploaded as %s', async (type, fileName, contentType) => {
  globalThis.fetch = async () => ({ blob: async () => new Blob([], { type }) }) as Response;
  expect(await describeVideoFile('blob:http://localhost/3f')).toEqual({ fileName, contentType });
});

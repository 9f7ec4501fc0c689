import { createHub } from '@backend/hub/hub';
import { errorResponse } from '@backend/rest/refusal';
import { createClipsService } from './clipsService';

const hub = createHub();
const answer = createClipsService(hub);
const ask = async (path: string, body: object, authorization = '') => {
  const request = new Request(`http://localhost/clips${path}`, {
    method: 'POST',
    headers: { authorization },
    body: JSON.stringify(body),
  });
  const response = await answer(request).catch(errorResponse);
  const text = await response.text();
  return { status: response.status, answer: text ? JSON.parse(text) : null };
};
const tokenOf = (uid: string) => {
  hub.accounts.put({ uid });
  return hub.accounts.signIn({ way: 'customToken', token: hub.accounts.customToken(uid) }).idToken;
};

test('clips are listed newest first in pages, and only their seller can delete them', async () => {
  for (const day of [1, 2, 3])
    hub.documents.set(`clips/clip-${day}`, {
      sellerId: day === 2 ? 'theo' : 'ines',
      fileType: 'clips',
      createdAt: `2031-05-0${day}`,
      metaData: { status: 'processed' },
    });
  const { answer: first } = await ask('/listMediabyType', { pageSize: 2 });
  const { answer: last } = await ask('/listMediabyType', {
    pageSize: 2,
    lastEvaluatedKey: first.lastEvaluatedKey,
  });
  const ids = [...first.items, ...last.items].map(({ metaIdentifier }) => metaIdentifier);
  expect(ids).toEqual(['clip-3', 'clip-2', 'clip-1']);
  expect(last.lastEvaluatedKey).toBeUndefined();

  const clip = { id: 'ines', metaIdentifier: 'clip-1' };
  expect((await ask('/deleteMedia', clip)).status).toBe(401);
  expect((await ask('/deleteMedia', clip, tokenOf('theo'))).status).toBe(403);
  expect((await ask('/deleteMedia', { ...clip, metaIdentifier: 'clip-2' }, tokenOf('ines'))).status).toBe(
    404,
  );
  expect((await ask('/deleteMedia', clip, tokenOf('ines'))).status).toBe(200);
  expect(await ask('/mediabyID', clip)).toEqual({ status: 200, answer: null });
});

test('private and unprocessed clips are listed only for their seller, and clips without a file for nobody', async () => {
  const states = {
    open: { status: 'processed', isPrivate: false },
    hidden: { status: 'processed', isPrivate: true },
    raw: { status: 'uploaded', isPrivate: false },
    lost: { status: 'uploading', isPrivate: false, videoURL: undefined },
  };
  for (const [id, state] of Object.entries(states)) {
    const metaData = { videoURL: `/${id}.mp4`, ...state };
    hub.documents.set(`clips/${id}`, { sellerId: 'ruth', fileType: 'clips', createdAt: id, metaData });
  }
  const listed = async (path: string, token?: string) => {
    const { items, count } = (await ask(path, { id: 'ruth' }, token)).answer;
    expect(items).toHaveLength(count);
    return items
      .map((item: { metaIdentifier: string }) => item.metaIdentifier)
      .filter((id: string) => id in states);
  };
  expect(await listed('/listMediabyID', tokenOf('ruth'))).toEqual(['raw', 'open', 'hidden']);
  expect(await listed('/listMediabyID', tokenOf('theo'))).toEqual(['open']);
  expect(await listed('/listMediabyID')).toEqual(['open']);
  expect(await listed('/listMediabyType', tokenOf('ruth'))).toEqual(['open']);
  expect((await ask('/listMediabyID', { id: 'ruth' }, 'expired')).status).toBe(401);
});

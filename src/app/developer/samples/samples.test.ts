import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { provideCloud } from '@/services/cloud';
import { deserializedFirebaseObjectWithTimestampsConverted } from './deserializedFirebaseObjectWithTimestampsConverted';

const { Timestamp } = provideCloud(openClient(createHub()));
const serialized = { _seconds: 5, _nanoseconds: 7 };
const time = new Timestamp(5, 7);

test('exported timestamps are restored at any depth, except direct elements of a list', async () => {
  const exported = {
    a: { b: { at: serialized, name: 'x' } },
    list: [serialized, { at: serialized }],
    odd: { _seconds: 'soon', _nanoseconds: 0 },
  };
  expect(deserializedFirebaseObjectWithTimestampsConverted(exported)).toEqual({
    a: { b: { at: time, name: 'x' } },
    list: [serialized, { at: time }],
    odd: { _seconds: 'soon', _nanoseconds: 0 },
  });
});

test('random shows differ only in their ids', async () => {
  const { randomLiveShow, liveShow } = await import('./samples');
  const [one, other] = [randomLiveShow(), randomLiveShow()];
  expect(one.liveStream.id).not.toBe(other.liveStream.id);
  expect({ ...one.liveStream, id: liveShow.liveStream.id }).toEqual(liveShow.liveStream);
});

import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { provideCloud } from '@/services/cloud';
import { deserializedFirebaseObjectWithTimestampsConverted } from './deserializedFirebaseObjectWithTimestampsConverted';

const { Timestamp } = provideCloud(openClient(createHub()));
const serialized = { _seconds: 5, _nanoseconds: 7 };
const time = new Timestamp(5, 7);

test('an export gets its times back at any depth, but not the elements of its lists', async () => {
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

test('random shows differ in nothing but their ids', async () => {
  const { randomLiveShow, liveShow } = await import('./samples');
  const [one, other] = [randomLiveShow(), randomLiveShow()];
  expect(one.liveStream.id).not.toBe(other.liveStream.id);
  expect({ ...one.liveStream, id: liveShow.liveStream.id }).toEqual(liveShow.liveStream);
});

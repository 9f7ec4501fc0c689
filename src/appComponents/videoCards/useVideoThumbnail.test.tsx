import { act, renderHook } from '@testing-library/react-native';
import { getThumbnailAsync } from 'expo-video-thumbnails';
import { useVideoThumbnail } from './useVideoThumbnail';

const mockCache = new Set<string>();
jest.mock('expo-file-system', () => ({
  File: function File(uri: string) {
    return { exists: mockCache.has(uri) };
  },
}));
jest.mock('expo-video-thumbnails', () => ({ getThumbnailAsync: jest.fn() }));

let made = 0;
jest.mocked(getThumbnailAsync).mockImplementation(async (film) => {
  const uri = `still-${++made}`;
  if (film === 'broken.mp4') throw new Error('no picture');
  mockCache.add(uri);
  return { uri, width: 1, height: 1 };
});
const coverOf = async (film: string) => {
  const { result } = renderHook(() => useVideoThumbnail(film));
  await act(async () => {});
  return result.current;
};

test('a thumbnail is created again if the cache has lost it, but not retried for a video that has failed', async () => {
  expect([await coverOf('film.mp4'), await coverOf('film.mp4')]).toEqual(['still-1', 'still-1']);
  mockCache.clear();
  expect([await coverOf('film.mp4'), await coverOf('film.mp4')]).toEqual(['still-2', 'still-2']);

  jest.spyOn(console, 'error').mockImplementation();
  expect([await coverOf('broken.mp4'), await coverOf('broken.mp4'), made]).toEqual([null, null, 3]);
});

/*
 * Checks that a download ends in exactly one dialog with the right text, whether it succeeds, is
 * refused access to the library or throws. Saving and the dialog are both mocked, so each row only
 * supplies an outcome.
 */
import { renderHook } from '@testing-library/react-native';
import { openDialog } from '@/services/errors/openDialog';
import { saveToLibrary } from '@/services/media/saveToLibrary';
import { useDownloadVideo } from './useDownloadVideo';

jest.mock('@/services/media/saveToLibrary');
jest.mock('@/services/errors/openDialog', () => ({ openDialog: jest.fn() }));
jest.mock('@/services/session/useCurrentUserReadonlyProfile', () => ({
  useCurrentUserReadonlyProfile: () => ({ features: { __downloadVideo: true } }),
}));

test.each<[told: string, save: typeof saveToLibrary]>([
  ['Downloaded!', async () => ({ status: 'ok' })],
  [
    'Please allow access to your photo library in the app settings.',
    async () => ({ status: 'unauthorized' }),
  ],
  ['The disk is full', () => Promise.reject(new Error('The disk is full'))],
])('a download shows only the message "%s"', async (told, save) => {
  // The rows share one mock, and calls left over from an earlier row would break the exact
  // comparison below.
  jest.mocked(openDialog).mockClear();
  jest.mocked(saveToLibrary).mockImplementation(save);
  await renderHook(useDownloadVideo).result.current.download('https://a.test/a.mp4');
  expect(jest.mocked(openDialog).mock.calls.map(([text]) => text)).toEqual([told]);
});

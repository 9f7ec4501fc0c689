import { CancelError } from '@/services/errors/CancelError';
import { share } from './share';

const mockCopy = jest.fn(async (_link: string) => true);
jest.mock('expo-clipboard', () => ({ setStringAsync: (link: string) => mockCopy(link) }));

const link = { url: 'https://shop.test/live', content: 'Join me!' };
const sheet = (answer: () => Promise<void>) =>
  Object.defineProperty(navigator, 'share', { value: answer, configurable: true });

test('a browser without a share sheet copies the link; a closed sheet is no share', async () => {
  const alert = jest.spyOn(window, 'alert').mockImplementation(() => {});
  expect(await share(link)).toEqual({ success: true });
  expect(mockCopy.mock.calls).toEqual([[link.url]]);
  expect(alert.mock.lastCall?.[0]).toContain('Link copied');

  sheet(() => Promise.reject(new DOMException('closed', 'AbortError')));
  await expect(share(link)).rejects.toThrow(CancelError);
  sheet(async () => {});
  expect(await share(link)).toEqual({ success: true });
  expect(mockCopy).toHaveBeenCalledTimes(1);
});

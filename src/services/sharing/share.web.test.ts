import { CancelError } from '@/services/errors/CancelError';
import { share } from './share';

/** The result of `execCommand('copy')`, the only way to copy on a page without HTTPS. */
const copySelection = jest.fn(() => true);
const copied: unknown[] = [];
document.execCommand = () => {
  copied.push(document.querySelector('textarea')?.value);
  return copySelection();
};

const link = { url: 'https://shop.test/live', content: 'Join me!' };
const sheet = (answer: () => Promise<void>) =>
  Object.defineProperty(navigator, 'share', { value: answer, configurable: true });

test('a browser without a share sheet copies the link, and a failed copy or a closed sheet rejects', async () => {
  const alert = jest.spyOn(window, 'alert').mockImplementation(() => {});
  expect(await share(link)).toEqual({ success: true });
  expect(copied).toEqual([link.url]);
  expect(alert.mock.lastCall?.[0]).toContain('Link copied');
  copySelection.mockReturnValueOnce(false);
  await expect(share(link)).rejects.toThrow('The clipboard did not take the text.');
  expect(alert).toHaveBeenCalledTimes(1);

  sheet(() => Promise.reject(new DOMException('closed', 'AbortError')));
  await expect(share(link)).rejects.toThrow(CancelError);
  sheet(async () => {});
  expect(await share(link)).toEqual({ success: true });
  expect(copied).toHaveLength(2);
});

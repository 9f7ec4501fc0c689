import { openWhenKnown } from './openWhenKnown.web';

// The test environment lacks `URL.canParse`.
jest.mock('./requireWebAddress', () => ({ requireWebAddress: (url: string) => url }));

test('a window opens at once, loads its URL as soon as that is known, and closes if there is none', async () => {
  const opened = { opener: window, location: { href: '' }, close: jest.fn() };
  const open = jest.spyOn(window, 'open').mockReturnValue(opened as never);
  const opening = openWhenKnown(Promise.resolve('https://shop.test/connect'));
  expect(open).toHaveBeenCalledTimes(1);
  await opening;
  expect(opened).toMatchObject({ opener: null, location: { href: 'https://shop.test/connect' } });
  expect(opened.close).not.toHaveBeenCalled();

  await expect(openWhenKnown(Promise.reject(new Error('No line')))).rejects.toThrow('No line');
  expect(opened.close).toHaveBeenCalledTimes(1);
});

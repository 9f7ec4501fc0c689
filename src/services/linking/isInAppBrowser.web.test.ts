import { isInAppBrowser } from './isInAppBrowser';

const IPHONE =
  'Mozilla/5.0 (iPhone; CPU iPhone OS 17_5 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko)';
const MAC = 'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) AppleWebKit/605.1.15 (KHTML, like Gecko)';
const onAndroid = (device: string, browser = '') =>
  `Mozilla/5.0 (Linux; Android 14; ${device}) AppleWebKit/537.36 (KHTML, like Gecko) Version/4.0 Chrome/126.0.0.0 Mobile Safari/537.36${browser}`;

test.each([
  ['Instagram', `${IPHONE} Mobile/21F90 Instagram 335.0.8.30.94 (iPhone15,3; iOS 17_5_1; en_US)`],
  ['Facebook', `${IPHONE} Mobile/15E148 [FBAN/FBIOS;FBAV/468.0.0;FBDV/iPhone14,5]`],
  ['TikTok', `${IPHONE} Mobile/15E148 musical_ly_34.5.0 JsSdk/2.0 WKWebView/1 BytedanceWebview/d8a21c6`],
  ['Snapchat', `${IPHONE} Mobile/15E148 Snapchat/12.90.0.45 (like Safari/8618.2.12, panda)`],
  ['an app on an iPad', MAC],
  ['Instagram on Android', onAndroid('Pixel 8 Build/AP1A; wv', ' Instagram 335.0.0 Android')],
  ['any app on Android', onAndroid('Pixel 8 Build/AP1A; wv')],
])('%s is detected as an in-app browser', (_, userAgent) => {
  jest.spyOn(navigator, 'userAgent', 'get').mockReturnValue(userAgent);
  expect(isInAppBrowser()).toBe(true);
});

test.each([
  ['Safari', `${IPHONE} Version/17.5 Mobile/15E148 Safari/604.1`],
  ['Chrome', `${IPHONE} CriOS/126.0.6478.54 Mobile/15E148 Safari/604.1`],
  ['Firefox', `${IPHONE} FxiOS/127.0 Mobile/15E148 Safari/605.1.15`],
  ['Edge', `${IPHONE} Version/17.0 EdgiOS/125.0.2535.96 Mobile/15E148 Safari/605.1.15`],
  ['DuckDuckGo', `${IPHONE} Version/17.5 Mobile/15E148 DuckDuckGo/7 Safari/605.1.15`],
  ["Google's app", `${IPHONE} GSA/320.0.643155593 Mobile/15E148 Safari/604.1`],
  ['Safari on a Mac', `${MAC} Version/17.5 Safari/605.1.15`],
  [
    'Firefox on a Mac',
    'Mozilla/5.0 (Macintosh; Intel Mac OS X 10.15; rv:127.0) Gecko/20100101 Firefox/127.0',
  ],
  ['Chrome on Android', onAndroid('K').replace('Version/4.0 ', '')],
  ['DuckDuckGo on Android', onAndroid('K').replace('Mobile', 'Mobile DuckDuckGo/5')],
  ['Opera Mini', onAndroid('M2006C3LG Build/QP1A; wv', ' OPR/64.0.2254.62069')],
])('%s is not taken for an in-app browser', (_, userAgent) => {
  jest.spyOn(navigator, 'userAgent', 'get').mockReturnValue(userAgent);
  expect(isInAppBrowser()).toBe(false);
});

test("a page opened from an iPhone's home screen is not taken for one in an in-app browser", () => {
  jest.spyOn(navigator, 'userAgent', 'get').mockReturnValue(`${IPHONE} Mobile/15E148`);
  expect(isInAppBrowser()).toBe(true);
  Object.assign(navigator, { standalone: true });
  expect(isInAppBrowser()).toBe(false);
});

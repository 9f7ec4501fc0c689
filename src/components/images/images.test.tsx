import { act, render, renderHook, screen } from '@testing-library/react-native';
import type { ImageLoadEventData } from 'expo-image';
import { PixelRatio } from 'react-native';
import { appEnvironment } from '@/services/environment';
import { blurHashOf } from './blurHashOf';
import { cachedResizedImage, imageResize } from './imageResize';
import { avatarThumbnail, showCardSize, showThumbnail } from './imageSizes';
import { KesImage } from './KesImage';
import { useKesImage } from './useKesImage';

const hash = 'UPEVZtoL00WVt7j[WBj[~qj[ayj[M{ayt7fQ';
const fragment = encodeURIComponent(hash);
const endpoint = 'https://market.test/resize';
const loadEvent: ImageLoadEventData = {
  cacheType: 'none',
  source: { url: '', width: 4, height: 3, mediaType: null },
};

beforeAll(() => {
  appEnvironment.imageResizeEndpoint = endpoint;
});

test('a picture is requested at its size in pixels, with its whole URL encoded', () => {
  const url = `https://pictures.test/a b?c=d&e#${fragment}`;
  const pixels = (points: number) => points * PixelRatio.get();
  expect(cachedResizedImage(url)).toBe(url);
  imageResize(url, showCardSize);
  const resized = imageResize(url, avatarThumbnail);
  expect(resized).toBe(`${endpoint}?url=${encodeURIComponent(url)}&width=${pixels(30)}&height=${pixels(30)}`);
  expect(cachedResizedImage(url)).toBe(resized);
  expect(imageResize(resized, showThumbnail)).toBe(resized);
});

test.each(['file:///photo.jpg', 'https://pictures.test/dance.gif?v=2', 'data:image/png;base64,AA'])(
  '%s is never resized',
  (url) => expect(imageResize(url, showThumbnail)).toBe(url),
);

test.each([
  [`https://a.test/b#${fragment}`, hash],
  [`https://a.test/b#${fragment}#more`, hash],
  [`file:///b#${fragment}`, ''],
  ['https://a.test/b', ''],
  ['https://a.test/b#', ''],
  ['https://a.test/b#undefined', ''],
  ['https://a.test/b#50%', ''],
  [`https://a.test/b#${fragment}0`, ''],
])('%s contains the placeholder "%s"', (uri, expected) => expect(blurHashOf(uri)).toBe(expected));

test.each(['auto', 'always'] as const)(
  'a picture that has loaded once is shown without a placeholder the next time (%s)',
  (blurhashVisibility) => {
    const uri = `https://a.test/${blurhashVisibility}#${fragment}`;
    const loads = jest.fn();
    const show = () => renderHook(() => useKesImage(uri, undefined, loads, { blurhashVisibility }));
    const first = show();
    expect(first.result.current).toMatchObject({ hash, imageUrl: uri, showBlur: true, loaded: false });
    act(() => first.result.current.onLoaded(loadEvent));
    expect(first.result.current).toMatchObject({ showBlur: blurhashVisibility === 'always', loaded: true });
    expect(loads).toHaveBeenCalledWith(loadEvent);
    expect(show().result.current).toMatchObject({ showBlur: false, loaded: false });
  },
);

test('a picture without a URL is left empty', () => {
  render(<KesImage uri={null} resizeTo={showThumbnail} testID="picture" />);
  expect(screen.getByTestId('picture').props.source).toEqual([]);
});

import { adaptiveResizeMode } from './adaptiveResizeMode';

it.each([
  { film: 'a wide video', width: 1920, height: 1080, mode: 'contain' },
  { film: 'a video that nearly fills the page', width: 720, height: 1280, mode: 'cover' },
  { film: 'a video with the aspect ratio of the page', width: 600, height: 1200, mode: 'contain' },
  { film: 'a video that is much too narrow', width: 300, height: 2000, mode: 'contain' },
])('the resize mode for $film is "$mode"', ({ width, height, mode }) => {
  expect(adaptiveResizeMode({ width, height }, { width: 400, height: 800 })).toBe(mode);
});

it.each([
  { video: { width: 1080, height: 1920 }, page: { width: 1400, height: 962 } },
  { video: { width: 1080, height: 1920 }, page: { width: 1400, height: 1000 } },
  { video: { width: 720, height: 720 }, page: { width: 393, height: 852 } },
  { video: { width: 720, height: 720 }, page: { width: 0, height: 0 } },
])('shows the whole $video on $page, despite rounding errors', ({ video, page }) => {
  expect(adaptiveResizeMode(video, page)).toBe('contain');
});

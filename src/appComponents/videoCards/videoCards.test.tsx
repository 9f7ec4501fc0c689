import { render, screen, userEvent } from '@testing-library/react-native';
import { videoThumbnail } from '@/components/platform/videoThumbnail';
import { type AnyVideo, AnyVideoType } from '@/domain/anyVideo/AnyVideo';
import { AnyVideoCard } from './AnyVideoCard';
import { AnyVideoCardCover, coverOf } from './AnyVideoCardCover';
import { anyVideoListMetrics } from './useAnyVideoListMetrics';

jest.mock('@/components/playback/Video', () => ({ Video: 'Video' }));
jest.mock('@/components/platform/videoThumbnail', () => ({ videoThumbnail: jest.fn() }));
jest.mock('@/components/images/KesImage', () => ({ KesImage: 'KesImage' }));

const clip: AnyVideo = {
  key: 'clip',
  id: 'clip',
  clipId: 'clip',
  type: AnyVideoType.Clips,
  thumbnailURL: 'still.webp',
  listings: [{ id: 'mug', defaultImage: 'mug.webp' }],
};
const review: AnyVideo = {
  key: 'review',
  id: 'review',
  messageId: 'review',
  type: AnyVideoType.Review,
  author: { id: 'ada', firstName: 'Ada', lastName: 'Lindgren' },
  to: { id: 'ines', storeFrontName: 'Moss & Clay' },
  emoji: 'heart_eyes',
  upvoteCount: 1234,
};

test.each([
  ['auto', { videoCoverUrl: 'film.mp4', gifURL: 'moving.gif' }, 'film.mp4'],
  ['auto', { gifURL: 'moving.gif' }, 'moving.gif'],
  ['video', { gifURL: 'moving.gif' }, 'moving.gif'],
  ['gif', { videoCoverUrl: 'film.mp4', gifURL: 'moving.gif' }, 'moving.gif'],
  ['gif', { videoCoverUrl: 'film.mp4' }, 'still.webp'],
  ['image', { videoCoverUrl: 'film.mp4', gifURL: 'moving.gif' }, 'still.webp'],
])('a cover of the kind %s with %j shows %s', (coverType, more, shown) => {
  const { coverVideo: film, picture } = coverOf({ ...clip, ...more }, { coverType });
  expect(film ?? picture).toBe(shown);
});

test('a cover can show the product instead of the video', () => {
  const options = { coverType: 'image', imageCoverType: 'product-image' };
  expect(coverOf(clip, options).picture).toBe('mug.webp');
  expect(coverOf({ ...clip, listings: [] }, options).picture).toBeUndefined();
});

test('on an iPhone, a video that is not playing shows a picture instead of using a video player', () => {
  const uses = (name: string) => JSON.stringify(screen.toJSON()).includes(`"type":"${name}"`);
  const film = { ...clip, videoCoverUrl: 'film.mp4' };
  const { rerender } = render(<AnyVideoCardCover video={film} />);
  expect([uses('KesImage'), uses('Video')]).toEqual([true, false]);
  expect(videoThumbnail).not.toHaveBeenCalled();
  rerender(<AnyVideoCardCover video={film} play />);
  expect(uses('Video')).toBe(true);
});

test('a tap on the user opens the profile, and a tap elsewhere opens the video', async () => {
  const [onPress, onProfilePress] = [jest.fn(), jest.fn()];
  render(
    <AnyVideoCard
      video={review}
      elements={['profile', 'emoji', 'like']}
      profilePlacement="interior"
      profileType="related"
      onPress={onPress}
      onProfilePress={onProfilePress}
    />,
  );
  expect(screen.getByText('Love it')).toBeOnTheScreen();
  expect(screen.getByText('1234')).toBeOnTheScreen();
  const user = userEvent.setup();
  await user.press(screen.getByText('Moss & Clay'));
  expect(onProfilePress).toHaveBeenCalledWith(review.to);
  expect(onPress).not.toHaveBeenCalled();
  await user.press(screen.getByText('1234'));
  expect(onPress).toHaveBeenCalledWith(review);
});

test.each([
  { given: 'a phone', width: 390, columns: 3, content: [113, 170], cell: [123, 180] },
  { given: 'a phone without outer margins', width: 390, trim: true, content: [120, 180] },
  {
    given: 'profiles below the videos',
    width: 390,
    cardProps: { elements: ['profile'], profilePlacement: 'bottom-outside' },
    cell: [123, 204],
  },
  { given: 'titles below the videos', width: 390, cardProps: { elements: ['title'] }, cell: [123, 228] },
  { given: 'a tablet', width: 820, columns: 4 },
  { given: 'a fixed number of columns', width: 820, numColumns: 6, columns: 6 },
] as const)('the grid has the right columns and cell sizes for $given', ({ width, ...given }) => {
  const { trim, cardProps, numColumns, columns, content, cell } = {
    trim: undefined,
    cardProps: undefined,
    numColumns: undefined,
    columns: undefined,
    content: undefined,
    cell: undefined,
    ...given,
  };
  const margin = { top: 0, right: 5, bottom: 10, left: 5 };
  const layoutMetrics = { padding: 10, trim, cell: { margin, aspectRatio: 2 / 3, cardProps } };
  const metrics = anyVideoListMetrics({ layoutMetrics, numColumns }, width, (units) => units);
  if (columns) expect(metrics.numberOfColumns).toBe(columns);
  if (content) expect([metrics.cellContentWidth, metrics.cellContentHeight]).toEqual(content);
  if (cell) expect([metrics.cellWidth, metrics.cellHeight]).toEqual(cell);
});

import { render, screen } from '@testing-library/react-native';
import { StyleSheet, View } from 'react-native';
import { WiredAvatar } from '@/appComponents/avatars/WiredAvatar';
import type { KesImageProps } from '@/components/images/KesImage';
import { Colors } from '@/components/look/Colors';
import { Avatar } from './Avatar';
import { BorderRing } from './BorderRing';
import { DefaultAvatar } from './DefaultAvatar';
import { getAvatarClosestSize } from './getAvatarClosestSize';
import { hexagonClipPath } from './hexagonClipPath';

const styleOf = (element: { props: { style?: object } }) => StyleSheet.flatten(element.props.style);

test.each([
  [20, 34],
  [34, 76],
  [50, 76],
  [76, 116],
  [116, 116],
  [200, 200],
])('an avatar of size %d is requested at size %d', (size, asked) =>
  expect(getAvatarClosestSize(size)).toEqual({ width: asked, height: asked }),
);

test('the picture of an avatar is smaller by the width of its border', () => {
  const draw = jest.fn((_props: KesImageProps) => <View />);
  render(<Avatar avatar="https://a.test/b" size={60} style={{ borderWidth: 2 }} renderKesImage={draw} />);
  expect(draw.mock.calls[0]?.[0]).toMatchObject({
    resizeTo: { width: 76, height: 76 },
    style: { width: 56, height: 56, borderRadius: 28 },
  });
  render(<Avatar avatar="https://a.test/b" size={50} shape="square" renderKesImage={draw} />);
  expect(draw.mock.lastCall?.[0]).toMatchObject({ style: { width: 50, borderRadius: 5 } });
});

test('a ring fits its avatar, and throws an error for any other child', () => {
  render(
    <BorderRing borderColor="red" borderWidth={2}>
      <Avatar size={52} />
    </BorderRing>,
  );
  expect(styleOf(screen.root)).toMatchObject({ width: 56, height: 56, borderRadius: 28 });

  const complaints = jest.spyOn(console, 'error').mockImplementation();
  expect(() =>
    render(
      <BorderRing borderColor="red">
        <View />
      </BorderRing>,
    ),
  ).toThrow('[BorderRing] only support Avatar as child');
  complaints.mockRestore();
});

test.each([
  ['live', false, { width: 118, borderWidth: 1, borderColor: Colors.Lime }],
  ['noShows', true, { width: 118, borderWidth: 1, borderColor: Colors.Gray4 }],
  ['live', { shadowBlurRadius: 30 }, { width: 116 }],
  ['upcomingShow', true, { width: 116 }],
] as const)('an avatar of the type "%s" (glow: %s) has the right ring', (type, glow, look) => {
  render(<WiredAvatar size="large" type={type} glow={glow} />);
  expect(styleOf(screen.root)).toMatchObject(look);
});

test('a user without a picture is shown with initials', () => {
  render(<DefaultAvatar profile={{ firstName: 'Ann', lastName: 'Lee' }} />);
  expect(screen.getByText('AL')).toBeOnTheScreen();
});

test('the clip path is a hexagon with a flat top, scaled and offset as given', () => {
  expect(hexagonClipPath(20, { x: 0.4, y: 1 })).toMatch(/^28% 20%, 68% 20%, 88% 54\.641\d+%, /);
  expect(hexagonClipPath(10)).toMatch(/^10% 0%, 30% 0%, /);
});

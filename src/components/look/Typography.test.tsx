import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { Colors } from './Colors';
import { ThemeProvider } from './ThemeProvider';
import { Typography } from './Typography';

const lookOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style);

test('a text takes its colour from the nearest style and the nearest theme', () => {
  const pair = { dark: '#fff', light: '#595959' };
  render(
    <UserInterfaceIdiomProvider name="global" userInterfaceStyle="dark">
      <Typography.Text color={pair}>{'room'}</Typography.Text>
      <UserInterfaceIdiomProvider name="settings" userInterfaceStyle="light">
        <Typography.Text color={pair}>{'settings'}</Typography.Text>
      </UserInterfaceIdiomProvider>
      <Typography.Label color={({ colors }) => colors.primaryDarkColor}>{'app'}</Typography.Label>
      <ThemeProvider theme={{ colors: { primaryLightColor: 'white', primaryDarkColor: 'teal' } }}>
        <Typography.Label color={({ colors }) => colors.primaryDarkColor}>{'show'}</Typography.Label>
      </ThemeProvider>
    </UserInterfaceIdiomProvider>,
  );
  expect(['room', 'settings', 'app', 'show'].map((text) => lookOf(text).color)).toEqual([
    '#fff',
    '#595959',
    Colors.Purple,
    'teal',
  ]);
});

test('a nested text changes only the styles that it sets', () => {
  render(
    <Typography.Title size={40}>
      {'Sold for '}
      <Typography.Text bold>{'$48'}</Typography.Text>
    </Typography.Title>,
  );
  expect(JSON.parse(JSON.stringify(lookOf('$48')))).toEqual({ fontFamily: 'Montserrat-Bold' });
});

test('a larger font size increases the line height to fit', () => {
  render(<Typography.Label size={40}>{'3'}</Typography.Label>);
  expect(lookOf('3').lineHeight).toBeGreaterThan(40);
});

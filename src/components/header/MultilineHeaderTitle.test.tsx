import { NavigationContainer } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { Colors } from '@/components/look/Colors';
import { MultilineHeaderTitle } from './MultilineHeaderTitle';

test.each([
  ['Auction\n0:42\nmore', undefined, '0:42', Colors.Purple],
  ['Auction\n0:42', '#000000', '0:42', 'rgba(0, 0, 0, 0.4)'],
  ['No. 12\n!color[#E0313F] Late by a day', '#000000', 'Late by a day', '#E0313F'],
  ['No. 12\n!color[] Late', '#000000', '!color[] Late', 'rgba(0, 0, 0, 0.4)'],
])('the second line of %j with the tint %s has the right colour', (title, tintColor, secondLine, color) => {
  render(
    <NavigationContainer>
      <MultilineHeaderTitle tintColor={tintColor}>{title}</MultilineHeaderTitle>
    </NavigationContainer>,
  );
  const lines = screen.UNSAFE_getAllByType(Text).map((line) => line.props.children);
  expect(lines).toEqual([title.split('\n')[0], secondLine]);
  expect(StyleSheet.flatten(screen.getByText(secondLine).props.style).color).toBe(color);
});

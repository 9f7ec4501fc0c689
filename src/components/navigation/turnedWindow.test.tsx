import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import { Text } from 'react-native';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { AdaptiveSheet } from '@/components/sheets/AdaptiveSheet';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { FlowFrame } from './FlowFrame';

jest.mock('@/components/layout/useIsMobileLayout');

const Form = () => {
  const [answer, setAnswer] = useState('nothing yet');
  return <Text onPress={() => setAnswer('an answer')}>{answer}</Text>;
};
const Stack = createStackNavigator();
const frames: [string, (form: ReactNode) => ReactNode][] = [
  ['a card', (form) => <FlowFrame>{form}</FlowFrame>],
  ['a panel', (form) => <FlowFrame nonMobileLayout="aside">{form}</FlowFrame>],
  ['a sheet', (form) => <AdaptiveSheet>{form}</AdaptiveSheet>],
];

test.each(frames)('the input in %s is kept when the window is rotated', (_name, frame) => {
  const page = (isMobile: boolean) => {
    jest.mocked(useIsMobileLayout).mockReturnValue(isMobile);
    return (
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="page">
            {() =>
              frame(
                <PanelScrollView>
                  <Form />
                </PanelScrollView>,
              )
            }
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    );
  };
  const { rerender } = render(page(true));
  fireEvent.press(screen.getByText('nothing yet'));
  for (const isMobile of [false, true]) {
    rerender(page(isMobile));
    expect(screen.getByText('an answer')).toBeOnTheScreen();
  }
});

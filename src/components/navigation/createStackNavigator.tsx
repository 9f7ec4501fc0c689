import { createNavigatorFactory } from '@react-navigation/native';
import { createStackNavigator as createPlainStack, type StackNavigatorProps } from '@react-navigation/stack';
import { Children, cloneElement, isValidElement } from 'react';

type Look = StackNavigatorProps['screenOptions'];
type Page = Parameters<Extract<Look, (page: never) => unknown>>[0];

const { Navigator } = createPlainStack();
const read = (look: Look, page: Page) => (typeof look === 'function' ? look(page) : look);

const StackNavigator = ({ screenOptions, children, ...props }: StackNavigatorProps) => {
  const asHighAsStack =
    (look: Look): Look =>
    (page) => {
      const { cardStyle, ...rest } = { ...read(screenOptions, page), ...read(look, page) };
      return { ...rest, cardStyle: [{ flex: 1 }, cardStyle] };
    };
  return (
    <Navigator {...props}>
      {Children.map(
        children,
        (screen) =>
          isValidElement<{ options?: Look }>(screen) &&
          cloneElement(screen, { options: asHighAsStack(screen.props.options) }),
      )}
    </Navigator>
  );
};

/** React Navigation's stack, with pages as high as the stack. In browsers, long ones would push buttons out of view. */
export const createStackNavigator = createNavigatorFactory(StackNavigator) as typeof createPlainStack;

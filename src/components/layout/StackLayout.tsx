import { Children, type ComponentProps, Fragment, isValidElement, type ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';

interface StackLayoutProps
  extends Pick<ComponentProps<typeof View>, 'style' | 'pointerEvents' | 'onLayout' | 'testID' | 'children'> {
  direction?: 'row' | 'column' | 'row-reverse';
  /** Screen points between neighbours. */
  spacing?: number;
  divider?: ReactNode;
  alignItems?: ViewStyle['alignItems'];
  justifyContent?: ViewStyle['justifyContent'];
}

/** Children that are false or null take no room and get no divider. */
export const StackLayout = ({
  direction = 'column',
  spacing,
  divider,
  alignItems,
  justifyContent,
  style,
  children,
  ...view
}: StackLayoutProps) => (
  <View {...view} style={[{ flexDirection: direction, gap: spacing, alignItems, justifyContent }, style]}>
    {divider ? withDividers(children, divider) : children}
  </View>
);

const withDividers = (children: ReactNode, divider: ReactNode) =>
  Children.toArray(children).map((child, index) => (
    <Fragment key={isValidElement(child) ? child.key : `text-${index}`}>
      {index > 0 && divider}
      {child}
    </Fragment>
  ));

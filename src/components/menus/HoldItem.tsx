import { type ReactNode, type Ref, useContext, useImperativeHandle, useRef } from 'react';
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useUserInterfaceStyle } from '@/components/layout/useUserInterfaceStyle';
import { defaultPosStrategyFactory } from './defaultPosStrategyFactory';
import { HoldItemContext, type OpenMenu } from './HoldItemContext';
import type { PosStrategy } from './placement';

export interface HoldItemHandle {
  present: () => void;
}

export interface HoldItemProps extends Pick<OpenMenu, 'component' | 'onDismiss'> {
  ref?: Ref<HoldItemHandle>;
  backgroundMode?: OpenMenu['backgroundMode'];
  posStrategy?: PosStrategy;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The item that a menu belongs to. `present` opens the menu next to it. */
export const HoldItem = ({
  ref,
  component,
  backgroundMode = 'transparent',
  posStrategy = defaultPosStrategyFactory(),
  onDismiss,
  style,
  children,
}: HoldItemProps) => {
  const item = useRef<View>(null);
  const window = useWindowDimensions();
  const userInterfaceStyle = useUserInterfaceStyle();
  const open = useContext(HoldItemContext);
  const present = () =>
    item.current?.measureInWindow((left, top, width, height) =>
      open({
        component,
        placement: posStrategy({ left, top, width, height }, window),
        backgroundMode,
        userInterfaceStyle,
        onDismiss,
      }),
    );
  useImperativeHandle(ref, () => ({ present }));
  return (
    <View ref={item} style={style} collapsable={false}>
      {children}
    </View>
  );
};

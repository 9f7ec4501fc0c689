import { useRef } from 'react';
import { Pressable, type PressableProps } from 'react-native';
import { defaultPosStrategyFactory } from './defaultPosStrategyFactory';
import { HoldItem, type HoldItemHandle, type HoldItemProps } from './HoldItem';

interface AppHoldItemProps extends Omit<HoldItemProps, 'ref'> {
  /** A tap opens the menu, not a long press. */
  presentOnPress?: boolean;
  onPress?: () => void;
  disabled?: boolean;
  matchItemWidth?: boolean;
  /** The menu's height, to decide whether it opens below or above the item. */
  menuSize?: { height: number };
  hitSlop?: PressableProps['hitSlop'];
}

/** Opens its menu on a long press, or with `presentOnPress` on a tap. */
export const AppHoldItem = ({
  presentOnPress,
  onPress,
  disabled,
  matchItemWidth,
  menuSize,
  posStrategy = defaultPosStrategyFactory({ matchItemWidth, menuSize }),
  hitSlop,
  children,
  ...item
}: AppHoldItemProps) => {
  const holder = useRef<HoldItemHandle>(null);
  const present = () => holder.current?.present();
  return (
    <HoldItem
      {...item}
      ref={holder}
      posStrategy={(rect, window) => ({
        ...posStrategy(rect, window),
        ...(matchItemWidth && { width: rect.width }),
      })}
    >
      <Pressable
        onPress={presentOnPress ? present : onPress}
        onLongPress={presentOnPress ? undefined : present}
        delayLongPress={350}
        disabled={disabled}
        hitSlop={hitSlop}
        style={({ pressed }) => pressed && { opacity: 0.6 }}
      >
        {children}
      </Pressable>
    </HoldItem>
  );
};

import { type RefObject, useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import type { Observable } from 'rxjs';
import { focusField } from '@/components/forms/focusField';
import { kActionButtonSize } from '@/flows/showcase/auction/ActionButton';
import { usePersistFn } from '@/services/async/usePersistFn';

/** An open field that nobody writes into closes again, in ms. */
const CLOSES_AFTER = 3000;
const ANIMATION = { duration: 150, easing: Easing.inOut(Easing.linear) };

export interface CollapseOptions {
  /** May shrink to its icon, and begins so. */
  autoCollapse?: boolean;
  /** How wide the control grows, in points; 0 leaves it to the layout. */
  maxWidth?: number;
  /** Shrinks and opens the control from outside. */
  collapsed?: Observable<boolean>;
  collapseWhenBlur?: boolean;
  /** A tap on the icon leads into the field; otherwise the field closes again after a while. */
  focusOnTapWhenCollapsed?: boolean;
  onCollapsed?: () => void;
  onExpanded?: () => void;
}

/** How a text field takes turns with others in a narrow row. */
export const useCollapse = (field: RefObject<TextInput | null>, options: CollapseOptions) => {
  const { autoCollapse = false, maxWidth = 0, collapsed, collapseWhenBlur } = options;
  const [isCollapsed, setCollapsed] = useState(autoCollapse);
  /** Undefined until the field is focused for the first time. */
  const isFocused = useRef<boolean>(undefined);
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(closing.current), []);

  const collapse = usePersistFn(() => {
    setCollapsed(true);
    options.onCollapsed?.();
  });
  const closeUnlessUsed = usePersistFn(() => {
    if (!isCollapsed && !isFocused.current) collapse();
  });
  const open = () => {
    setCollapsed(false);
    options.onExpanded?.();
  };
  const expand = () => {
    clearTimeout(closing.current);
    open();
    if (options.focusOnTapWhenCollapsed) focusField(field.current);
    else closing.current = setTimeout(closeUnlessUsed, CLOSES_AFTER);
  };
  const onWrite = () => {
    // An iPhone corrects the last word of a field as it is left, for a bid for example: nobody has written that.
    if (isCollapsed && field.current?.isFocused()) open();
  };
  const onFocus = () => {
    isFocused.current = true;
    clearTimeout(closing.current);
    // Whoever mentions somebody writes into the field from elsewhere.
    if (isCollapsed) open();
  };
  const onBlur = () => {
    isFocused.current = false;
    if (autoCollapse && collapseWhenBlur) collapse();
  };

  useEffect(() => {
    const told = collapsed?.subscribe((value) => (value ? collapse() : setCollapsed(false)));
    return () => told?.unsubscribe();
  }, [collapsed, collapse]);

  const adapt = usePersistFn(() => {
    const isUnused = isFocused.current === undefined || (!isFocused.current && collapseWhenBlur);
    if (autoCollapse && maxWidth && !isCollapsed && isUnused) collapse();
    if (!autoCollapse && !maxWidth && isCollapsed) setCollapsed(false);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the room for the field has changed
  useEffect(adapt, [autoCollapse, maxWidth]);

  const openWidth = maxWidth - kActionButtonSize;
  const width = useSharedValue(autoCollapse ? 0 : openWidth);
  useEffect(() => {
    width.value = withTiming(isCollapsed ? 0 : openWidth, ANIMATION);
  }, [width, isCollapsed, openWidth]);
  const animatedStyle = useAnimatedStyle(
    () => (maxWidth ? { width: width.value + kActionButtonSize } : {}),
    [maxWidth],
  );

  return { isCollapsed, expand, onWrite, onFocus, onBlur, animatedStyle };
};

import { type RefObject, useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import type { Observable } from 'rxjs';
import { focusField } from '@/components/forms/focusField';
import { kActionButtonSize } from '@/flows/showcase/auction/ActionButton';
import { usePersistFn } from '@/services/async/usePersistFn';

/** How long an opened field waits for the user to write before it closes again, in ms. */
const CLOSES_AFTER = 3000;
const ANIMATION = { duration: 150, easing: Easing.inOut(Easing.linear) };

export interface CollapseOptions {
  /** True if the field may shrink to its icon. It then starts as one. */
  autoCollapse?: boolean;
  /** How wide the control grows, in points; 0 leaves it to the layout. */
  maxWidth?: number;
  /** Shrinks the control from outside (true), or opens it (false). */
  collapsed?: Observable<boolean>;
  collapseWhenBlur?: boolean;
  /** A tap on the icon also focuses the field. Otherwise the field only opens, and closes again if it isn't used. */
  focusOnTapWhenCollapsed?: boolean;
  onCollapsed?: () => void;
  onExpanded?: () => void;
}

/** Lets a text field shrink to an icon and open again, as it may share a narrow row with other controls. */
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
    // iOS autocorrects the last word when the field loses focus. Only what the user writes may open the field.
    if (isCollapsed && field.current?.isFocused()) open();
  };
  const onFocus = () => {
    isFocused.current = true;
    clearTimeout(closing.current);
    // "Mention" in a comment's menu focuses the field without a tap on the icon.
    if (isCollapsed) open();
  };
  const onBlur = () => {
    isFocused.current = false;
    if (autoCollapse && collapseWhenBlur) collapse();
  };

  useEffect(() => {
    const subscription = collapsed?.subscribe((value) => (value ? collapse() : setCollapsed(false)));
    return () => subscription?.unsubscribe();
  }, [collapsed, collapse]);

  const adapt = usePersistFn(() => {
    const isUnused = isFocused.current === undefined || (!isFocused.current && collapseWhenBlur);
    if (autoCollapse && maxWidth && !isCollapsed && isUnused) collapse();
    if (!autoCollapse && !maxWidth && isCollapsed) setCollapsed(false);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs only when the space for the field changes
  useEffect(adapt, [autoCollapse, maxWidth]);

  const openWidth = maxWidth - kActionButtonSize;
  const width = useSharedValue(autoCollapse ? 0 : openWidth);
  useEffect(() => {
    // Until now the layout set the width, and this value is negative: animated from there, the field would vanish while
    // the user writes.
    if (width.value < 0) width.value = openWidth;
    width.value = withTiming(isCollapsed ? 0 : openWidth, ANIMATION);
  }, [width, isCollapsed, openWidth]);
  const animatedStyle = useAnimatedStyle(
    () => (maxWidth ? { width: width.value + kActionButtonSize } : {}),
    [maxWidth],
  );

  return { isCollapsed, expand, onWrite, onFocus, onBlur, animatedStyle };
};

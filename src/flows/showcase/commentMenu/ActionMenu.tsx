import { useNavigationContainerRef } from '@react-navigation/native';
import { type ReactNode, useMemo, useRef, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type SharedValue, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Dialog } from '@/components/modals/Dialog';
import { useOnBack } from '@/components/navigation/useOnBack';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { ActionMenuBackButton } from './ActionMenuBackButton';
import { ActionMenuNavigator } from './ActionMenuNavigator';
import type { ActionMenuParamList } from './ActionMenuParamList';
import type { ExtendedComment } from './ExtendedComment';
import { MenuBackground } from './MenuBackground';

interface ActionMenuProps {
  show: CurrentShow;
  comment: ExtendedComment;
  storeSellerId: string | undefined;
  opacity: SharedValue<number>;
  /** Style of the column that holds the menu's screens. */
  contentStyle?: StyleProp<ViewStyle>;
  onDismiss: () => void;
  style?: StyleProp<ViewStyle>;
  /** Rendered on top of everything else in the menu. */
  children?: ReactNode;
}

/** The menu of a comment, which covers the whole show. */
export const ActionMenu = ({
  show,
  comment,
  storeSellerId,
  opacity,
  contentStyle,
  onDismiss,
  style,
  children,
}: ActionMenuProps) => {
  const { rpx } = useResponsiveContext();
  const { top, left } = useSafeAreaInsets();
  const navigation = useNavigationContainerRef<ActionMenuParamList>();
  const [canGoBack, setCanGoBack] = useState(false);
  const [contentWidth, setContentWidth] = useState<number>();
  const params = useMemo(
    () => contentWidth && { show, comment, contentWidth, storeSellerId },
    [show, comment, contentWidth, storeSellerId],
  );
  const hasFadedIn = useRef(false);
  const fadeIn = () => {
    if (hasFadedIn.current) return;
    hasFadedIn.current = true;
    opacity.value = withTiming(1);
  };
  const leave = () => {
    // A fade-in would interrupt the fade-out, and the menu would never close.
    hasFadedIn.current = true;
    onDismiss();
  };
  useOnBack(() => (canGoBack ? navigation.goBack() : leave()));
  const fade = useAnimatedStyle(() => ({ opacity: opacity.value }));
  return (
    <Dialog
      onEscape={leave}
      aria-label="Comment"
      onLayout={fadeIn}
      style={[styles.layer, canGoBack && styles.black, style, fade]}
    >
      {!canGoBack && <MenuBackground />}
      <Pressable accessible={false} tabIndex={-1} style={styles.background} onPress={leave} />
      <View
        nativeID="actionMenu"
        pointerEvents="box-none"
        style={[styles.column, contentStyle]}
        onLayout={({ nativeEvent }) => setContentWidth(nativeEvent.layout.width)}
      >
        {params && <ActionMenuNavigator ref={navigation} params={params} onCanGoBackChange={setCanGoBack} />}
        {canGoBack && (
          <ActionMenuBackButton
            onPress={() => navigation.goBack()}
            style={{ position: 'absolute', top: top + rpx(15), left: left + rpx(15) }}
          />
        )}
      </View>
      {children}
    </Dialog>
  );
};

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center' },
  black: { backgroundColor: '#000' },
  background: { ...StyleSheet.absoluteFill, cursor: 'auto' },
  column: { flex: 1 },
});

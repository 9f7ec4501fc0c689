import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { HStack } from '@/components/layout/HStack';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Caret } from './Caret';
import { CollapsibleContent } from './CollapsibleContent';
import { useCollapsible } from './useCollapsible';

interface CollapsiblePanelProps {
  header?: ReactNode;
  /** The content that can be collapsed. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<ViewStyle>;
  headerContainerStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  caretColor?: string;
  caretSize?: number;
  caretStyle?: StyleProp<ViewStyle>;
}

/** Collapsed content can't be focused, and screen readers skip it. */
const outOfReach = { 'aria-hidden': true, inert: true };

export const CollapsiblePanel = ({
  header,
  children,
  style,
  headerStyle,
  headerContainerStyle,
  contentContainerStyle,
  caretColor,
  caretSize,
  caretStyle,
}: CollapsiblePanelProps) => {
  const { rpx } = useResponsiveContext();
  const panel = useCollapsible();
  return (
    <View style={style}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={panel.isOpen}
        hitSlop={{ top: 8, bottom: 8 }}
        onPress={panel.onPress}
        style={[styles.header, headerStyle]}
      >
        <HStack justifyContent="flex-start" style={[styles.title, headerContainerStyle]}>
          {header}
        </HStack>
        <Caret color={caretColor} size={caretSize ?? rpx(16)} style={[panel.caretStyle, caretStyle]} />
      </TouchableOpacity>
      <CollapsibleContent
        style={panel.animatedStyle}
        contentStyle={contentContainerStyle}
        onLayout={panel.onLayout}
      >
        <View {...(panel.isOpen ? undefined : outOfReach)}>{children}</View>
      </CollapsibleContent>
    </View>
  );
};

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flex: 1 },
});

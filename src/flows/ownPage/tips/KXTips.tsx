import { isValidElement, type ReactElement } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, { ZoomIn, ZoomOut } from 'react-native-reanimated';
import { CloseCircleIcon } from '@/components/icons/CloseCircleIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { DocumentIcon } from './DocumentIcon';

export interface Tip {
  id: string;
  title?: string | ReactElement;
  titleStyle?: StyleProp<TextStyle>;
  content: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}
interface KXTipsProps {
  sources?: Tip[];
  style?: StyleProp<ViewStyle>;
  onPress?: (tip: Tip) => void;
  onClose?: (tip: Tip) => void;
}

/** Notices that can be closed. A press on one starts its action. */
export const KXTips = ({ sources = [], style, onPress, onClose }: KXTipsProps) => {
  const { rpx } = useResponsiveContext();
  if (!sources.length) return null;
  const box = { borderRadius: rpx(8), padding: rpx(10), gap: rpx(10) };
  return (
    <View style={[{ gap: rpx(8) }, style]}>
      {sources.map((tip, index) => (
        <Animated.View
          key={tip.id}
          entering={ZoomIn.duration(300)}
          exiting={ZoomOut.duration(300)}
          style={{ zIndex: sources.length - index }}
        >
          <TouchableOpacity
            accessibilityRole="button"
            onPress={() => onPress?.(tip)}
            style={[styles.row, styles.box, box, tip.style]}
          >
            <DocumentIcon size={rpx(22)} />
            <View style={styles.texts}>
              {isValidElement(tip.title)
                ? tip.title
                : tip.title && (
                    <Typography.Title level={5} bold color={Colors.White} style={tip.titleStyle}>
                      {tip.title}
                    </Typography.Title>
                  )}
              <Typography.Text semiBold color={Colors.Lime} style={tip.textStyle}>
                {tip.content}
              </Typography.Text>
            </View>
            <View style={{ width: rpx(22) }} />
          </TouchableOpacity>
          <View pointerEvents="box-none" style={[styles.close, { right: rpx(10) }]}>
            <TouchableOpacity
              accessibilityRole="button"
              aria-label="Close"
              hitSlop={10}
              onPress={() => onClose?.(tip)}
            >
              <CloseCircleIcon size={rpx(22)} />
            </TouchableOpacity>
          </View>
        </Animated.View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: { backgroundColor: '#859346' },
  texts: { flex: 1 },
  close: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
});

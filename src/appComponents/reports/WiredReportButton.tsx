import { memo, useRef } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, type ViewStyle } from 'react-native';
import { ReportIcon } from '@/components/icons/ReportIcon';
import { dropShadow } from '@/components/layout/dropShadow';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { AppMenu } from '@/components/menus/AppMenu';
import { HoldItem, type HoldItemHandle } from '@/components/menus/HoldItem';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { kReportReasons } from './kReportReasons';
import { type ReportDetails, useReport } from './useReport';

interface WiredReportButtonProps {
  targetUserId: string | undefined;
  from: ReportDetails['reportFrom'];
  content: ReportDetails['reportContent'];
  style?: StyleProp<ViewStyle>;
  text?: string;
  /** Blurs the page behind the menu. */
  backdrop?: boolean;
  isDarkMode?: boolean;
  textStyle?: StyleProp<TextStyle>;
  iconFill?: string;
  iconSize?: number;
  iconStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

/** Opens a menu of reasons, then sends the report. Renders nothing for the signed-in user's own content. */
export const WiredReportButton = memo(
  ({
    targetUserId,
    from,
    content,
    style,
    text,
    backdrop = true,
    isDarkMode,
    textStyle,
    iconFill = Colors.Red,
    iconSize = 32,
    iconStyle,
    onPress,
  }: WiredReportButtonProps) => {
    const { rpx } = useResponsiveContext();
    const menu = useRef<HoldItemHandle>(null);
    const report = useReport(targetUserId);
    const uid = useCurrentUserId() ?? undefined;
    if (uid === targetUserId) return null;

    const { backgroundColor = 'transparent', borderRadius = 0 } = StyleSheet.flatten(style) ?? {};
    const shade = isDarkMode ? 'rgba(0, 0, 0, 0.12)' : 'rgba(255, 255, 255, 0.12)';
    return (
      <HoldItem
        ref={menu}
        backgroundMode={backdrop ? 'blur' : 'transparent'}
        component={({ close }) => (
          <AppMenu>
            {kReportReasons.map(({ label, value }, place) => (
              <AppMenu.Item
                key={value}
                title={label}
                isFirst={!place}
                onPress={() =>
                  close(() => {
                    report({ reason: value, reportFrom: from, reportContent: content }).catch(onErrorAlert);
                  })
                }
              />
            ))}
          </AppMenu>
        )}
      >
        <TouchableOpacity
          accessibilityRole="button"
          aria-label="Report"
          onPress={() => {
            menu.current?.present();
            onPress?.();
          }}
          style={[styles.row, dropShadow(0, 0, 4, shade), style, { backgroundColor, borderRadius }]}
        >
          <ReportIcon size={iconSize} fill={iconFill} style={iconStyle} />
          {text !== undefined && (
            <Typography.Text style={[{ marginLeft: rpx(4) }, textStyle]}>{text}</Typography.Text>
          )}
        </TouchableOpacity>
      </HoldItem>
    );
  },
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });

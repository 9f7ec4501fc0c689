import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { BadgeDropShadow } from '@/components/badges/BadgeDropShadow';
import { KesImage } from '@/components/images/KesImage';
import type { UserInterfaceStyle } from '@/components/layout/UserInterfaceIdiomProvider';
import { useUserInterfaceStyle } from '@/components/layout/useUserInterfaceStyle';
import { Typography } from '@/components/look/Typography';
import type { UserBadge } from '@/domain/badge/UserBadge';
import { formatUserBadgeEarnedDate } from '@/domain/dates/formatUserBadgeEarnedDate';

export interface UserEarnedBadgeCellProps {
  userBadge: UserBadge;
  storeName: string;
  cellWidth: number;
  cellHeight: number;
  badgeNameNumberOfLines?: number;
  /** By default the style of the surrounding page. */
  userInterfaceStyle?: UserInterfaceStyle;
  onPress?: (userBadge: UserBadge) => void;
  style?: StyleProp<ViewStyle>;
}

/** The sizes below are meant for a cell of this width, and are scaled to the real one. */
const DESIGN_WIDTH = 115;

export const UserEarnedBadgeCell = ({
  userBadge,
  storeName,
  cellWidth,
  cellHeight,
  badgeNameNumberOfLines = 2,
  userInterfaceStyle,
  onPress,
  style,
}: UserEarnedBadgeCellProps) => {
  const ambient = useUserInterfaceStyle();
  const isDark = (userInterfaceStyle ?? ambient) === 'dark';
  const color = isDark ? 'white' : 'black';
  const scaled = (size: number) => (size * cellWidth) / DESIGN_WIDTH;
  const side = Math.round(scaled(68));
  const small = {
    size: scaled(10),
    lineHeight: scaled(15),
    align: 'center',
    color,
    numberOfLines: 1,
  } as const;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={userBadge.badge?.name}
      disabled={!onPress}
      onPress={() => onPress?.(userBadge)}
      style={[
        styles.card,
        isDark ? styles.dark : styles.light,
        { width: cellWidth, height: cellHeight, borderRadius: scaled(10), padding: scaled(8) },
        style,
      ]}
    >
      <KesImage uri={userBadge.badge?.url} resizeMode="contain" style={{ width: side, height: side }} />
      <BadgeDropShadow width={side} style={{ marginTop: -scaled(14) }} />
      <Typography.Text
        bold
        size={scaled(12)}
        lineHeight={scaled(16)}
        align="center"
        color={color}
        numberOfLines={badgeNameNumberOfLines}
        style={{ minHeight: scaled(16) * badgeNameNumberOfLines }}
      >
        {userBadge.badge?.name}
      </Typography.Text>
      <Typography.Text {...small} opacity={0.7} mt={scaled(3)}>{`From ${storeName}`}</Typography.Text>
      <Typography.Text {...small} opacity={0.5}>
        {formatUserBadgeEarnedDate(userBadge.earnedAt?.toDate())}
      </Typography.Text>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  card: { alignItems: 'center', justifyContent: 'center', borderWidth: StyleSheet.hairlineWidth },
  dark: { backgroundColor: 'rgba(44, 42, 54, 0.8)', borderColor: 'rgba(255, 255, 255, 0.12)' },
  light: {
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
    borderColor: 'rgba(0, 0, 0, 0.06)',
    boxShadow: '0px 2px 10px rgba(30, 16, 60, 0.08)',
  },
});

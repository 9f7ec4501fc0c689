import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { DateForm } from '@/domain/dates/formatDateTime';
import { ShowBadgeText } from './ShowBadgeText';
import { useFormatDateTimeUpcomingShow } from './useFormatDateTimeUpcomingShow';

interface ShortUpcomingShowBadgeProps {
  startedAt: Date;
  form?: DateForm;
  style?: StyleProp<ViewStyle>;
}

/** When a show starts, such as "TODAY - 3:05 PM". */
export const ShortUpcomingShowBadge = memo(({ startedAt, form, style }: ShortUpcomingShowBadgeProps) => {
  const { date, time } = useFormatDateTimeUpcomingShow(startedAt, form);
  return (
    <View style={styles.holder}>
      <View style={style}>
        <ShowBadgeText bold>{`${date} - ${time}`.toUpperCase()}</ShowBadgeText>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({ holder: { width: '100%' } });

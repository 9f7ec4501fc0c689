import { StyleSheet, View } from 'react-native';
import { useFormatDateTimeUpcomingShow } from '@/components/badges/useFormatDateTimeUpcomingShow';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import type { CurrentShowOf } from '@/domain/show/CurrentShow';
import { ClockIcon } from './showCellIcons';

export const UpcomingShowStartsAtLabel = ({ show }: { show: CurrentShowOf<'upcomingShow'> }) => {
  const { rpx } = useResponsiveContext();
  const { date, time } = useFormatDateTimeUpcomingShow(show.upcomingShow.startsAt.toDate(), 'long');
  return (
    <View style={[styles.row, { marginTop: rpx(5) }]}>
      <ClockIcon size={rpx(14)} fill="#fff" />
      <Typography.Text ml={rpx(4)} size={rpx(10)} lineHeight={rpx(17)} color="#fff">
        {`${date} ${time}`}
      </Typography.Text>
    </View>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });

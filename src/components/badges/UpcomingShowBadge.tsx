import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { DateForm } from '@/domain/dates/formatDateTime';
import { ShowBadgeText } from './ShowBadgeText';
import { useFormatDateTimeUpcomingShow } from './useFormatDateTimeUpcomingShow';

interface UpcomingShowBadgeProps {
  startedAt: Date;
  form?: DateForm;
  fontSize?: number;
  /** For the row that holds the date and the time. */
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** When a show starts, such as "TODAY AT 3:05 PM". If the row is too narrow, the time moves below the day. */
export const UpcomingShowBadge = memo(
  ({ startedAt, form, fontSize, style, containerStyle, textStyle }: UpcomingShowBadgeProps) => {
    const { date, time } = useFormatDateTimeUpcomingShow(startedAt, form);
    return (
      <View style={[styles.holder, containerStyle]}>
        <View style={[styles.row, style]}>
          {[`${date} `, `AT ${time}`].map((text) => (
            <ShowBadgeText key={text} bold fontSize={fontSize} style={textStyle}>
              {text.toUpperCase()}
            </ShowBadgeText>
          ))}
        </View>
      </View>
    );
  },
);

const styles = StyleSheet.create({
  holder: { width: '100%' },
  row: { flexDirection: 'row', flexWrap: 'wrap' },
});

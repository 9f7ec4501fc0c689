import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SecondPressGuard } from '@/components/actions/SecondPressGuard';
import { Button } from '@/components/buttons/Button';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { testId } from '@/domain/basics/testId';
import { useGoLiveNavigation } from '@/flows/golive/useGoLiveNavigation';
import { WarningPicture } from './WarningPicture';

interface EventWarningPageProps {
  onConfirm: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Warns a seller who is about to go live without having chosen an event. */
export const EventWarningPage = ({ onConfirm, style }: EventWarningPageProps) => {
  const { rpx } = useResponsiveContext();
  const { goBack } = useGoLiveNavigation();
  return (
    <View style={[styles.page, { padding: rpx(20) }, style]}>
      <Typography.H3 align="center" role="heading">
        Confirm Show Event
      </Typography.H3>
      <View style={[styles.middle, { gap: rpx(20) }]}>
        <WarningPicture width={rpx(214)} height={rpx(161)} />
        <Typography.Text medium align="center" size={rpx(14)} lineHeight={rpx(21)}>
          Your live show doesn’t have an event selected. Certain events come with benefits, like free
          shipping. If your live show is not in the event, your show will not receive any event benefits.
        </Typography.Text>
      </View>
      <View style={{ gap: rpx(20) }}>
        <Button title="Select an Event" testID={testId('confirm_button')} onPress={goBack} />
        <Button
          title="Continue"
          testID={testId('continue_button')}
          backgroundColor={Colors.Gray6}
          onPress={onConfirm}
        />
      </View>
      <SecondPressGuard />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'space-between' },
  middle: { alignItems: 'center' },
});

import { useHeaderHeight } from '@react-navigation/elements';
import { useNavigation } from '@react-navigation/native';
import { format } from 'date-fns/format';
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { BlurBadge } from '@/components/badges/BlurBadge';
import { PracticeModeBadge } from '@/components/badges/PracticeModeBadge';
import { Button } from '@/components/buttons/Button';
import { HeaderBackIcon } from '@/components/header/HeaderBackIcon';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { Film } from '@/components/playback/Film';
import { SpecialUrlCode } from '@/domain/SpecialUrlCode';
import { nameKeyPath } from '@/flows/golive/events/ActiveEventTemplate';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import type { ShowReviewParams } from './ScheduleParamList';
import { useCreateUpcomingShow } from './useCreateUpcomingShow';
import { useOpenOverHome } from './useOpenOverHome';

const SHADE = ['rgba(0, 0, 0, 0.5)', 'rgba(0, 0, 0, 0.3)', 'rgba(0, 0, 0, 0)'] as const;

const ScheduleShowReview = ({ onSending, ...show }: ShowReviewParams) => {
  const { video, title, date, practiceMode, event } = show;
  const headerHeight = useHeaderHeight();
  const { bottom } = useSafeAreaInsets();
  const page = useNavigation();
  const openOverHome = useOpenOverHome();
  const userType = useCurrentUserProfile()?.userType;
  const [uploaded, setUploaded] = useState(0);
  const { loading, request } = useCreateUpcomingShow();
  usePageViewTracking((events) => events.upcomingShowReviewConfirmPageViewed());
  const { onPromise: confirm } = useOnPromise(async () => {
    setUploaded(0);
    onSending?.(true);
    const { id } = await request(show, userType, setUploaded).catch((failure) => {
      onSending?.(false);
      throw failure;
    });
    // Whoever has left the page meanwhile stays where they are.
    if (page.isFocused()) await openOverHome(SpecialUrlCode.upcomingShow(id));
  });
  return (
    <View style={[styles.page, { paddingTop: headerHeight + 10, paddingBottom: bottom + 20 }]}>
      <Film uri={video} shouldPlay loop muted={false} fit="cover" style={StyleSheet.absoluteFill} />
      <LinearGradient colors={SHADE} style={[styles.shade, { height: headerHeight + 150 }]} />
      <View style={styles.facts}>
        {practiceMode && <PracticeModeBadge />}
        <Typography.Text bold size={22} lineHeight={28} color={Colors.White} numberOfLines={4}>
          {title}
        </Typography.Text>
        <Typography.Text semiBold size={14} color={Colors.Gray8}>
          {format(date, 'MMM dd yyyy hh:mm bb')}
        </Typography.Text>
        {event.map((row) => (
          <BlurBadge key={row.template.id} title={nameKeyPath(row)} />
        ))}
      </View>
      <Button
        title={loading ? `Uploading ${Math.round(uploaded * 100)}%` : 'Confirm'}
        backgroundColor={Colors.White}
        loading={loading}
        onPress={confirm}
      />
    </View>
  );
};

export const ScheduleShowReviewPage = wrapNavigatorScreen(ScheduleShowReview, {
  title: 'Review',
  headerTransparent: true,
  headerTintColor: Colors.White,
  headerBackImage: () => <HeaderBackIcon fill={Colors.White} />,
});

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'space-between', paddingHorizontal: 20, backgroundColor: Colors.Black },
  shade: { position: 'absolute', top: 0, left: 0, right: 0 },
  facts: { alignItems: 'flex-start', gap: 8 },
});

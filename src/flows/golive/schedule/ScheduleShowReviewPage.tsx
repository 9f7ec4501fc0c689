import { useHeaderHeight } from '@react-navigation/elements';
import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { format } from 'date-fns/format';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SecondPressGuard } from '@/components/actions/SecondPressGuard';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { BlurBadge } from '@/components/badges/BlurBadge';
import { PracticeModeBadge } from '@/components/badges/PracticeModeBadge';
import { Button } from '@/components/buttons/Button';
import { HeaderBackIcon } from '@/components/header/HeaderBackIcon';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useDraft } from '@/components/modals/useDraft';
import { useStatusBarStyle } from '@/components/navigation/useStatusBarStyle';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { Video } from '@/components/playback/Video';
import { SpecialUrlCode } from '@/domain/SpecialUrlCode';
import { nameKeyPath } from '@/flows/golive/events/ActiveEventTemplate';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import type { ScheduleShowFormValue } from './ScheduleParamList';
import { useCreateUpcomingShow } from './useCreateUpcomingShow';
import { useOpenOverHome } from './useOpenOverHome';

/** Dark enough for the grey date, also over a white video. */
const SHADE = ['rgba(0, 0, 0, 0.7)', 'rgba(0, 0, 0, 0.7)', 'rgba(0, 0, 0, 0)'] as const;

/**
 * URL codes of the shows created so far, by the route key of their review page. The browser's Forward can reopen that
 * page, which must not create its show again.
 */
const announced = new Map<string, string>();

const ScheduleShowReview = (show: ScheduleShowFormValue) => {
  const { video, title, date, practiceMode, event } = show;
  const headerHeight = useHeaderHeight();
  const { bottom } = useSafeAreaInsets();
  const page = useNavigation();
  const openOverHome = usePersistFn(useOpenOverHome());
  const userType = useCurrentUserProfile()?.userType;
  const [uploaded, setUploaded] = useState(0);
  const { request } = useCreateUpcomingShow();
  const review = useRoute().key;
  const isFocused = useIsFocused();
  const [room, setRoom] = useState(() => announced.get(review));
  const { loading, onPromise: confirm } = useOnPromise(async () => {
    setUploaded(0);
    const { id } = await request(show, userType, setUploaded);
    const address = SpecialUrlCode.upcomingShow(id);
    announced.set(review, address);
    setRoom(address);
  });
  const isSent = loading || room !== undefined;
  useStatusBarStyle('light');
  // Blocks Back, which would lead to a form that looks unsent.
  useDraft(false, isSent);
  useLayoutEffect(
    () =>
      page.setOptions({
        headerLeft: isSent ? () => null : undefined,
        gestureEnabled: isSent ? false : undefined,
      }),
    [page, isSent],
  );
  // Opens the created show. If the seller has opened another page meanwhile, the show opens when they come back.
  useEffect(() => {
    if (!room || !isFocused) return;
    // If the browser's Back has led here, the router must finish processing it first.
    const timer = setTimeout(() => openOverHome(room));
    return () => clearTimeout(timer);
  }, [room, isFocused, openOverHome]);
  usePageViewTracking((events) => events.upcomingShowReviewConfirmPageViewed());
  return (
    <View style={[styles.page, { paddingTop: headerHeight + 10, paddingBottom: bottom + 20 }]}>
      <Video uri={video} shouldPlay loop muted={false} fit="cover" style={StyleSheet.absoluteFill} />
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
      <View>
        <Button
          title={isSent ? `Uploading ${Math.round(uploaded * 100)}%` : 'Confirm'}
          backgroundColor={Colors.White}
          loading={isSent}
          onPress={confirm}
        />
        {/* The form had "Next" in this place: a double press there must not confirm. */}
        <SecondPressGuard />
      </View>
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

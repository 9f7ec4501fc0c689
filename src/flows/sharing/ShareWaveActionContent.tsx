import { type ReactNode, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { BehaviorSubject } from 'rxjs';
import { FollowerListFooter } from '@/appComponents/follow/FollowerListFooter';
import { useFollowerList } from '@/appComponents/follow/useFollowerList';
import { kShareSheetActionButtonSize } from '@/appComponents/sharing/kShareSheetActionButtonSize';
import { useLoading } from '@/components/actions/useLoading';
import { Button } from '@/components/buttons/Button';
import { SelectList } from '@/components/forms/SelectList';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { useNavBack } from '@/components/navigation/useNavBack';
import { SearchBar } from '@/components/search/SearchBar';
import { testId } from '@/domain/basics/testId';
import type { Profile } from '@/domain/profile/Profile';
import { SharingTarget } from '@/domain/sharing/SharingTarget';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import type { ServiceFactory } from '@/services/registry/serviceFactory';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { FollowerRow } from './FollowerRow';

const ROW = 54;

const wave = async (
  target: SharingTarget,
  followerIds: string[],
  { livestreamsService, upcomingShowService }: ServiceFactory,
) => {
  const show = SharingTarget.getOpenShow(target);
  if (!show) return;
  const request = { waveFollowersToWatchRequest: { followerIds } };
  if ('liveStreamId' in show)
    await livestreamsService.liveStreamApiControllerWaveFollowersToWatch({ ...show, ...request });
  else await upcomingShowService.upcomingShowApiControllerWaveFollowersToWatch({ ...show, ...request });
};

const toggle = (picked: readonly Profile[], one: Profile) =>
  picked.some(({ id }) => id === one.id) ? picked.filter(({ id }) => id !== one.id) : [...picked, one];

interface ShareWaveActionContentProps {
  target: SharingTarget;
  /** Shown below the followers while none is picked. */
  children: ReactNode;
}

/** Invites selected followers to the show with a "wave", instead of sharing a link. */
export const ShareWaveActionContent = ({ target, children }: ShareWaveActionContentProps) => {
  const { rpx, dimens } = useResponsiveContext();
  const services = useServiceFactory();
  const navBack = useNavBack();
  const loading = useLoading();
  const [search] = useState(() => new BehaviorSubject(''));
  const [picked, setPicked] = useState<readonly Profile[]>([]);
  const { error, ...followers } = useFollowerList('followers', search);
  const { isInitializing } = followers;
  const pick = usePersistFn((follower: Profile) => setPicked(toggle(picked, follower)));

  const send = async () => {
    loading.show();
    try {
      const followerIds = picked.map(({ id }) => id);
      await wave(target, followerIds, services).finally(loading.hide);
      navBack();
    } catch (failure) {
      onErrorAlert(failure);
    }
  };

  /** In a low window, the list leaves room for the buttons below. */
  const listHeight = Math.max(rpx(ROW), Math.min(rpx(300), dimens.height - rpx(240)));
  const edge = { borderTopWidth: rpx(2), borderTopColor: Colors.Gray4 };
  return (
    <>
      <SearchBar
        text={search}
        allowClear
        style={[
          styles.search,
          { borderRadius: rpx(kShareSheetActionButtonSize) / 2, paddingHorizontal: rpx(10) },
        ]}
      />
      <View style={[edge, { height: listHeight, marginTop: rpx(5), paddingTop: rpx(5) }]}>
        <SelectList
          multiple
          items={followers.data}
          selected={picked}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <FollowerRow follower={item} />}
          onSelect={pick}
          style={{ height: rpx(ROW) }}
          options={{
            onEndReached: () => void followers.loadMore(),
            onEndReachedThreshold: 0.3,
            ListHeaderComponent: isInitializing ? <ActivityIndicator style={{ margin: rpx(16) }} /> : null,
            ListFooterComponent: (
              <FollowerListFooter
                followersPagination={followers}
                error={error}
                noDataAlertText="no results"
                noMoreDataAlertText="No more follower."
              />
            ),
          }}
        />
      </View>
      <View style={edge}>
        {picked.length ? (
          <Button
            testID={testId('send_wave_button')}
            title={`Send ${picked.length} ${picked.length === 1 ? 'wave' : 'waves'}`}
            backgroundColor="#000"
            textStyle={styles.sendText}
            style={{ margin: rpx(20), marginBottom: 0 }}
            onPress={send}
          />
        ) : (
          children
        )}
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  search: { marginVertical: 10, marginHorizontal: 20 },
  sendText: { color: '#E4FF5F' },
});

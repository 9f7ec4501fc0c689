import { StyleSheet, View } from 'react-native';
import { ShowCard } from '@/appComponents/showCard/ShowCard';
import { ErrorBoundary } from '@/components/errors/ErrorBoundary';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { showFacts } from '@/flows/shareplay/showFacts';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useShareSessionViewings } from '@/services/shareplay/sessionStreams';
import { AvatarList } from './AvatarList';
import { EmptyRow } from './EmptyRow';

export const WatchingSection = ({ sessionId }: { sessionId: string }) => {
  const { rpx } = useResponsiveContext();
  const navigation = useAppModalNavigation();
  const groups = useShareSessionViewings(sessionId);
  const open = (show: CurrentShow) => {
    const facts = showFacts(show);
    navigation.navigate('showcase', { urlCode: facts.showUrl });
    AnalyticEvents.default.sharePlayShowThumbnailPress({ sessionId, ...facts });
  };
  if (!groups.length)
    return (
      <EmptyRow
        text="See the shows your friends are watching."
        count={2}
        tile={{ flex: 1, height: rpx(270) }}
      />
    );
  return (
    <View style={[styles.grid, { marginHorizontal: -rpx(5) }]}>
      {groups.map(({ show, users }) => (
        <ErrorBoundary key={showInfo(show).identifier}>
          <ShowCard
            show={show}
            onPress={open}
            style={[styles.cell, { height: rpx(260), paddingHorizontal: rpx(5) }]}
            alternativeActions={
              <AvatarList profiles={users} style={[styles.faces, { left: rpx(10), bottom: rpx(10) }]} />
            }
          />
        </ErrorBoundary>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '50%' },
  faces: { position: 'absolute' },
});

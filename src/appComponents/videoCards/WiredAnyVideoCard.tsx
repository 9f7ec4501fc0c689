import { StackActions } from '@react-navigation/native';
import { memo } from 'react';
import { useUserProfileHandlerFactory } from '@/appComponents/commonActions/useUserProfileHandlerFactory';
import type { AnyVideoClipsParams } from '@/components/navigation/AnyVideoClipsParams';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';
import { usePersistFn } from '@/services/async/usePersistFn';
import { AnyVideoCard, type AnyVideoCardProps } from './AnyVideoCard';
import type { RelatedVideosProvider } from './anyVideoRelatedProviderFactory';

export interface WiredAnyVideoCardProps
  extends AnyVideoCardProps,
    Pick<AnyVideoClipsParams, 'editable' | 'onUpdated' | 'onDeleted'> {
  /** Where the author's page was opened, for analytics. */
  profileOpenScene?: string;
  /** Returns the videos that the player opens with. By default, only the pressed one. */
  onProvideRelatedVideos?: RelatedVideosProvider;
}

const alone: RelatedVideosProvider = (video) => ({ items: [video], index: 0 });

/** A card that opens the player with the related videos. A press on the profile opens that user's page. */
export const WiredAnyVideoCard = memo(
  ({
    editable,
    onUpdated,
    onDeleted,
    profileOpenScene,
    onProvideRelatedVideos = alone,
    onPress,
    onProfilePress,
    ...card
  }: WiredAnyVideoCardProps) => {
    const navigation = useRootNavigation();
    const openProfile = useUserProfileHandlerFactory({
      scene: profileOpenScene,
      target: 'profile',
      handle: ({ type, params }) => navigation.dispatch(StackActions.push(type, params)),
    });
    const open = usePersistFn((video: AnyVideo) => {
      const { items, index, source = { type: 'list', videos: items } } = onProvideRelatedVideos(video);
      navigation.push('_anyVideoClips', { source, index, editable, onUpdated, onDeleted });
      onPress?.(video);
    });
    const showProfile = usePersistFn((profile: NonNullable<AnyVideo['author']>) => {
      openProfile(profile);
      onProfilePress?.(profile);
    });
    return <AnyVideoCard {...card} onPress={open} onProfilePress={showProfile} />;
  },
);

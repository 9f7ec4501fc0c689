import { useState } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { formatUserJoinDate } from '@/domain/dates/formatUserJoinDate';
import type { Profile } from '@/domain/profile/Profile';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import type { Store } from '@/domain/show/Store';
import { featureFlags } from '@/services/publicConfig/featureFlags';
import { Bio } from './Bio';
import { CategoriesLine } from './CategoriesLine';

interface ProfileStoreInfoProps {
  profile: Profile;
  store?: Store | null;
  /** Set if the header shows the name and the categories elsewhere. */
  hideNameCategories?: boolean;
  style?: StyleProp<ViewStyle>;
}

const openedOn = ({ createdAt }: Partial<Store>) => {
  try {
    return formatUserJoinDate(createdAt?.toDate());
  } catch (failure) {
    // biome-ignore lint/suspicious/noConsole: the header does without the date
    console.error('error parsing store createdAt: ', createdAt, failure);
    return '';
  }
};

/** A store's name, categories and bio. Pressing the name shows when the store was opened. */
export const ProfileStoreInfo = ({ profile, store, hideNameCategories, style }: ProfileStoreInfoProps) => {
  const { rpx } = useResponsiveContext();
  const [isSinceShown, setIsSinceShown] = useState(false);
  const since = isSinceShown && openedOn(store ?? {});
  const story = [store?.bio, featureFlags.enableProfileAnnouncement ? store?.announcement : undefined]
    .map((text) => text?.trim())
    .filter(Boolean)
    .join('\n\n');
  return (
    <View style={[{ gap: rpx(4) }, style]}>
      {!hideNameCategories && (
        <>
          <Typography.Title level={4} bold onPress={() => setIsSinceShown(!isSinceShown)}>
            {screenNameOrNicknameWithInitial(profile)}
            {Boolean(since) && (
              <Typography.Label opacity={0.6} size={rpx(12)}>
                {`   Since: ${since}`}
              </Typography.Label>
            )}
          </Typography.Title>
          <CategoriesLine profile={profile} />
        </>
      )}
      {story !== '' && (
        <ScrollView style={{ maxHeight: rpx(160), flexGrow: 0 }}>
          <Bio>{story}</Bio>
        </ScrollView>
      )}
    </View>
  );
};

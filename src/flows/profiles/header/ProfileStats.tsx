import { View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { ProfileStat, type ProfileStatProps } from './ProfileStat';

export interface ProfileStatItem extends Pick<ProfileStatProps, 'title' | 'detail'> {
  hidden?: boolean;
}

/** A row of numbers. If there are only one or two, the right end of the row stays free. */
export const ProfileStats = ({ items }: { items: ProfileStatItem[] }) => {
  const { rpx } = useResponsiveContext();
  const shown = items.filter(({ hidden }) => !hidden);
  return (
    <View
      style={{
        flexDirection: 'row',
        maxWidth: rpx(360),
        justifyContent: shown.length < 2 ? 'flex-start' : 'space-between',
      }}
    >
      {shown.map(({ title, detail }) => (
        <ProfileStat key={title} title={title} detail={detail} />
      ))}
      {shown.length < 3 && <View style={{ width: rpx(60) }} />}
    </View>
  );
};

import { View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useProfileContext } from '@/flows/profiles/context/ProfileContext';
import { WiredProfileHeaderUserInfo } from '@/flows/profiles/header/WiredProfileHeaderUserInfo';
import { SellerProfileActions } from './SellerProfileActions';
import { WiredProfileNavHeader } from './WiredProfileNavHeader';

/** Who the page's user is, with action buttons for a seller. */
export const ProfilePageHeader = ({ title }: { title?: string }) => {
  const { rpx } = useResponsiveContext();
  const { isSeller, isBlocked } = useProfileContext();
  return (
    <View>
      <WiredProfileNavHeader title={title} />
      <View style={{ gap: rpx(14), paddingHorizontal: rpx(16), paddingTop: rpx(6), paddingBottom: rpx(12) }}>
        <WiredProfileHeaderUserInfo />
        {isSeller && !isBlocked && <SellerProfileActions />}
      </View>
    </View>
  );
};

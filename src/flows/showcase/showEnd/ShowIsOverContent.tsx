import type { ReactNode } from 'react';
import { KesImage } from '@/components/images/KesImage';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import type { Profile } from '@/domain/profile/Profile';

interface ShowIsOverContentProps {
  seller?: Profile;
  actionButton?: ReactNode;
}

export const ShowIsOverContent = ({ seller, actionButton }: ShowIsOverContentProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <Center style={{ gap: rpx(10) }}>
      {seller && (
        <>
          <KesImage uri={seller.avatar} style={{ width: rpx(70), height: rpx(70), borderRadius: rpx(35) }} />
          <Typography.H3 align="center">{seller.storeFrontName}</Typography.H3>
        </>
      )}
      <Typography.Body align="center">For more amazing content</Typography.Body>
      {actionButton}
    </Center>
  );
};

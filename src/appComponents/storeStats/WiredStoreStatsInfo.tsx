import { StoreStatsInfo, type StoreStatsInfoProps } from './StoreStatsInfo';
import { useStoreStatsInfo } from './useStoreStatsInfo';

type WiredStoreStatsInfoProps = Pick<StoreStatsInfoProps, 'bgCss' | 'textCss' | 'userInterfaceStyle'> & {
  uid: string | undefined;
};

export const WiredStoreStatsInfo = ({ uid, ...look }: WiredStoreStatsInfoProps) => {
  const { shippingSpeed, hoursViewed, productsSold } = useStoreStatsInfo(uid) ?? {};
  return (
    <StoreStatsInfo
      shippingSpeed={shippingSpeed}
      hrsViewed={hoursViewed}
      productSold={productsSold}
      {...look}
    />
  );
};

import { useShare } from '@/appComponents/sharing/useShare';
import { useProfileContext } from '@/flows/profiles/context/ProfileContext';
import { usePersistFn } from '@/services/async/usePersistFn';

export const useShareSellerProfile = () => {
  const { profile, store } = useProfileContext();
  const share = useShare();
  return usePersistFn(() =>
    share({
      target: { type: 'profile', profile, store },
      onPageViewed: (events) => {
        events.sellerProfileShareActionSheetViewed();
        return true;
      },
    }),
  );
};

import { StackActions } from '@react-navigation/native';
import { useAppContext } from '@/appComponents/AppContext';
import { useSellerProfileWithAvailableShow } from '@/appComponents/avatars/useSellerProfileWithAvailableShow';
import { useUserProfileHandler } from '@/appComponents/commonActions/useUserProfileHandler';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { nicknameWithInitial } from '@/domain/profile/nicknameWithInitial';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { SheetPageContent } from './SheetPageContent';
import { TipContent } from './TipContent';

/** Shown instead of the chat room if neither user is the other's customer. */
const RequireCustomerTipPageContent = ({ sellerId }: { sellerId: string }) => {
  const navigation = useRootNavigation();
  const { profile, isSeller, show, upcomingShow } = useSellerProfileWithAvailableShow(sellerId);
  const isOnProfile = useBehaviorSubject(useAppContext().currentProfileId$)[0] === sellerId;
  const { onPress } = useUserProfileHandler({
    profile,
    isFollowing: false,
    target: 'profile',
    scene: 'following_screen',
    handle: ({ type, params }) => navigation.dispatch(StackActions.replace(type, params)),
  });
  const name = (
    <Typography.Text color={Colors.White}>{profile && nicknameWithInitial(profile)}</Typography.Text>
  );
  return (
    <SheetPageContent
      bottomSeparator
      actions={[{ title: isSeller ? 'See Store' : 'See Profile', hidden: isOnProfile, onPress }]}
    >
      <TipContent
        profile={profile}
        showType={show?.type}
        startsAt={upcomingShow?.startsAt}
        space={isOnProfile ? 50 : 18}
      >
        {isSeller ? (
          <Typography.Text>
            Purchase a product from {name} is required. Private message is for {name}'s customers only.
          </Typography.Text>
        ) : (
          <Typography.Text>
            Private message is for {name}'s supplier only. Please checkout their profile.
          </Typography.Text>
        )}
      </TipContent>
    </SheetPageContent>
  );
};
export default RequireCustomerTipPageContent;

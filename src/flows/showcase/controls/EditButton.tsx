import { TouchableOpacity } from 'react-native';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useSafeTopNavigation } from '@/appComponents/login/useSafeTopNavigation';
import { EditIcon } from '@/components/icons/EditIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { showInfo } from '@/domain/show/showInfo';
import { useGoBackFromShow } from '@/flows/showcase/context/useGoBackFromShow';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { TopRightActionIconContainer } from './TopRightActionIconContainer';

/** Lets the room close before the settings open. In ms. */
const LEAVING_TIME = 300;

/** Lets sellers replace their own store reel. Other users don't see this button. */
export const EditButton = () => {
  const { rpx } = useResponsiveContext();
  const show = useCurrentShow();
  const userId = useCurrentUserId();
  const leave = useGoBackFromShow(show);
  const withRootStack = useSafeTopNavigation();
  if (show.type !== 'seller' || !show.reelOnly || showInfo(show).seller?.id !== userId) return null;
  const edit = () => {
    leave();
    setTimeout(
      () => withRootStack((root) => root.navigate('settings', { screen: '_storeReel' })),
      LEAVING_TIME,
    );
  };
  return (
    <TouchableOpacity role="button" aria-label="Edit store reel" onPress={edit}>
      <TopRightActionIconContainer>
        <EditIcon size={rpx(28)} fill={Colors.White} />
      </TopRightActionIconContainer>
    </TouchableOpacity>
  );
};

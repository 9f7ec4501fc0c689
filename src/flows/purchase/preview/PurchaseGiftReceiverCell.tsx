import { StyleSheet } from 'react-native';
import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { UserOrNFTAvatar } from '@/components/avatars/UserOrNFTAvatar';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { randomElement } from '@/domain/basics/randomElement';
import type { Profile } from '@/domain/profile/Profile';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { PreviewCell } from './PreviewCell';
import { PreviewCellText } from './PreviewCellText';

interface PurchaseGiftReceiverCellProps {
  /** If missing, the receiver can't be changed. */
  liveStreamId: string | undefined;
  receiver: Profile;
  onReceiverChange?: (receiver: Profile) => void;
}

/** The row with the viewer who gets the gift. A press selects another one. */
export const PurchaseGiftReceiverCell = ({
  liveStreamId,
  receiver,
  onReceiverChange,
}: PurchaseGiftReceiverCellProps) => {
  const { rpx } = useResponsiveContext();
  const navigation = useShowCaseActionScreensNavigation();
  const choose = (viewer: Profile | undefined) => {
    if (viewer) onReceiverChange?.(viewer);
    navigation.goBack();
  };
  return (
    <PreviewCell
      style={styles.cell}
      icon={<UserOrNFTAvatar profile={receiver} nftUrl={receiver.nftImageUrl} size={rpx(24)} />}
      onPress={() =>
        liveStreamId &&
        navigation.push('_selectLiveViewer', {
          liveStreamId,
          selected: receiver,
          buttonText: 'Done',
          onSubmit: choose,
          onSelectRandomViewer: (viewers) => choose(randomElement(viewers)),
        })
      }
    >
      <PreviewCellText numberOfLines={1}>{screenNameOrNicknameWithInitial(receiver)}</PreviewCellText>
    </PreviewCell>
  );
};

const styles = StyleSheet.create({ cell: { borderWidth: 0 } });

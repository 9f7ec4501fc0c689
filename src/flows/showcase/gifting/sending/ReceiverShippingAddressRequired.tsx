import { StyleSheet, View } from 'react-native';
import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { UserOrNFTAvatar } from '@/components/avatars/UserOrNFTAvatar';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Shadow1Style } from '@/components/look/Shadow1Style';
import { Typography } from '@/components/look/Typography';
import type { Profile } from '@/domain/profile/Profile';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { ParcelPinIcon } from '@/flows/showcase/gifting/icons';
import { MessagePage } from '@/flows/showcase/gifting/MessagePage';

/** Tells the giver that the receiver has to add a shipping address first. */
const ReceiverShippingAddressRequired = ({ receiver }: { receiver: Profile }) => {
  const { rpx } = useResponsiveContext();
  const navigation = useShowCaseActionScreensNavigation();
  const { actions } = useShowCaseContext();
  const leave = () => (navigation.canGoBack() ? navigation.goBack() : actions.current?.finish());
  return (
    <MessagePage button={{ title: 'Got it!', onPress: leave }}>
      <Typography.Text bold align="center" numberOfLines={1} size={rpx(24)} lineHeight={rpx(32)}>
        Oops!
      </Typography.Text>
      <View>
        <UserOrNFTAvatar
          profile={receiver}
          nftUrl={receiver.nftImageUrl}
          size={rpx(96)}
          fallback={<DefaultAvatar profile={receiver} textStyle={{ fontSize: 24 }} />}
        />
        <Center style={[styles.badge, { width: rpx(34), height: rpx(34), top: rpx(-4), left: rpx(-8) }]}>
          <ParcelPinIcon size={rpx(20)} fill={Colors.Red} />
        </Center>
      </View>
      <Typography.Text align="center" size={rpx(14)} lineHeight={rpx(22)} color={Colors.Gray7}>
        {'To send a gift, '}
        <Typography.Text bold color={Colors.Black}>
          {screenNameOrNicknameWithInitial(receiver)}
        </Typography.Text>
        {' needs to add a shipping address to their profile info.'}
      </Typography.Text>
    </MessagePage>
  );
};
export default ReceiverShippingAddressRequired;

const styles = StyleSheet.create({
  badge: { position: 'absolute', borderRadius: 100, backgroundColor: Colors.White, ...Shadow1Style },
});

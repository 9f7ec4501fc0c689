import { StyleSheet, View } from 'react-native';
import { Circle } from 'react-native-svg';
import { NewAppLogo } from '@/components/avatars/NewAppLogo';
import { Button } from '@/components/buttons/Button';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useNavBack } from '@/components/navigation/useNavBack';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { isCreatorProfile } from '@/domain/profile/isCreatorProfile';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { DashboardAddressLink } from './DashboardAddressLink';
import { NoticeText } from './NoticeText';

const Arrows = drawIcon({
  grid: [24, 24],
  size: [15, 15],
  fill: '#999999',
  shapes: (color) => <LinePath d="M3 8h18l-5-5M21 16H3l5 5" color={color} width={2.4} />,
});

const SuccessIcon = drawIcon({
  grid: [56, 56],
  size: [56, 56],
  fill: Colors.Green,
  shapes: (color) => (
    <>
      <Circle cx={28} cy={28} r={28} fill={color} />
      <LinePath d="M17 29l8 8 15-17" color={Colors.White} width={4} />
    </>
  ),
});

const PageTitle = () => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={[styles.logos, { gap: rpx(10), marginBottom: rpx(30) }]}>
      <NewAppLogo theme="lightGreen" height={rpx(30)} />
      <Arrows size={rpx(15)} />
      <Typography.Text
        bold
        size={rpx(28)}
        lineHeight={rpx(30)}
        letterSpacing={-1}
        color="#635BFF"
        style={{ width: rpx(100) }}
      >
        Stripe
      </Typography.Text>
    </View>
  );
};

const KvrPaySetupNoticePage = ({ isKvrPayConnected }: { isKvrPayConnected?: boolean }) => {
  const { rpx } = useResponsiveContext();
  const navBack = useNavBack();
  const isCreator = isCreatorProfile(useCurrentUserProfile());
  const [opening, ending] = isKvrPayConnected
    ? [
        'You have already setup Stripe. If you want to make changes, please head to',
        'on a non-mobile computer.',
      ]
    : [
        'Everything you need to accept payments and run your shop with KVR Pay. Please head to',
        'and hook up your bank account to get started.',
      ];
  return (
    <>
      <Center style={{ flex: 1, padding: rpx(20) }}>
        {!isCreator && (
          <>
            <PageTitle />
            {isKvrPayConnected && <SuccessIcon size={rpx(56)} style={{ marginBottom: rpx(44) }} />}
            <NoticeText>
              {opening} seller dashboard{' '}
              <DashboardAddressLink from="kvr_pay_setup_notice_page" pagePath="/finance" /> {ending}
            </NoticeText>
          </>
        )}
      </Center>
      <PanelBottomView>
        <Button title="Done" onPress={navBack} />
      </PanelBottomView>
    </>
  );
};
export default KvrPaySetupNoticePage;

const styles = StyleSheet.create({ logos: { flexDirection: 'row', alignItems: 'center' } });

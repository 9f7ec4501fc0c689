import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/buttons/Button';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { Entrance } from '@/flows/rovanta/Entrance';
import { PageIcon } from '@/flows/rovanta/PageIcon';
import type { CreateRovantaParamList } from './useCreateRovantaNavigation';

const Success = ({ onDone }: CreateRovantaParamList['_publishRovantaSuccess']) => {
  const { rpx } = useResponsiveContext();
  const { bottom } = useSafeAreaInsets();
  return (
    <Entrance duration={400} fromScale={0.25} style={[styles.column, { paddingBottom: bottom + rpx(44) }]}>
      <PageIcon size={rpx(140)} />
      <Typography.Title level={1} role="heading" mt={rpx(24)} mb={rpx(12)}>
        Success!
      </Typography.Title>
      <Typography.Text color={Colors.Gray2}>Your Rovanta flow is published.</Typography.Text>
      <Typography.Text color={Colors.Gray2}>Check your Instagram Post now!</Typography.Text>
      <Button
        title="Done"
        backgroundColor={Colors.Purple}
        onPress={onDone}
        style={{ minWidth: rpx(150), marginTop: rpx(32) }}
      />
    </Entrance>
  );
};

export const PublishRovantaSuccessPage = wrapNavigatorScreen(Success, ({ route }) => ({
  title: route.params?.title,
}));

const styles = StyleSheet.create({ column: { flex: 1, alignItems: 'center', justifyContent: 'center' } });

import { Image, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { SecondPressGuard } from '@/components/actions/SecondPressGuard';
import { Button } from '@/components/buttons/Button';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { CentralizedScrollView } from '@/components/lists/CentralizedScrollView';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useOnceRead } from '@/components/navigation/useOnceRead';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { showInfo } from '@/domain/show/showInfo';
import { useFinishPurchaseFlow } from '@/flows/purchase/useFinishPurchaseFlow';

const inPanel = (props: ScrollViewProps) => <PanelScrollView {...props} />;

export interface TipJarSuccessParams {
  /** True if an earlier attempt, whose response was lost, had already charged the tip. */
  hadGoneThrough: boolean;
  onSeen: () => unknown;
}

const TipJarSuccessPage = ({ hadGoneThrough, onSeen }: TipJarSuccessParams) => {
  useOnceRead(onSeen);
  const { rpx } = useResponsiveContext();
  const { store } = showInfo(useCurrentShow());
  const finish = useFinishPurchaseFlow();
  return (
    <View style={styles.page}>
      <CentralizedScrollView
        renderScrollView={inPanel}
        style={styles.page}
        contentContainerStyle={{ padding: rpx(30), gap: rpx(18) }}
      >
        <Image source={require('./assets/tipJarSuccess.png')} style={styles.picture} />
        <Typography.H3 role="heading" align="center">
          {['Thank you for', 'Supporting', store.name].join('\n')}
        </Typography.H3>
        <Typography.Body align="center" color={Colors.Gray2}>
          {hadGoneThrough
            ? 'Your earlier try had gone through, so you have tipped only once.'
            : 'Your tip has arrived, and everybody in the show can see it among the comments.'}
        </Typography.Body>
      </CentralizedScrollView>
      <PanelBottomView>
        <Button title="Done" onPress={finish} />
        <SecondPressGuard />
      </PanelBottomView>
    </View>
  );
};
export default TipJarSuccessPage;

const styles = StyleSheet.create({
  page: { flex: 1 },
  picture: { width: 100, height: 100, alignSelf: 'center' },
});

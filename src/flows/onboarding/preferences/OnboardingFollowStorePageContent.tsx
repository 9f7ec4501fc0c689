import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { AsyncButton } from '@/components/buttons/AsyncButton';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { PanelScrollViewProvider } from '@/components/sheets/PanelScrollViewProvider';
import { testId } from '@/domain/basics/testId';
import type { StepParams } from '@/flows/onboarding/auth/AuthParamList';
import { useStepHeaderHeight } from '@/flows/onboarding/stepHeader';
import { nextButtonStatus } from './nextButtonStatus';
import { reportFollowStep } from './reportFollowStep';
import { StoreFollowCell } from './StoreFollowCell';
import { useFollowStores } from './useFollowStores';
import type { RecommendedStore } from './useRecommendedStores';

interface FollowStorePageContentProps extends StepParams {
  stores: RecommendedStore[];
  loading: boolean;
}

export const OnboardingFollowStorePageContent = ({
  stores,
  loading,
  onComplete,
}: FollowStorePageContentProps) => {
  const { rpx } = useResponsiveContext();
  const top = useStepHeaderHeight();
  const [selected, setSelected] = useState<readonly string[]>([]);
  const followStores = useFollowStores();
  const toggle = ({ id }: RecommendedStore) =>
    setSelected((ids) => (ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id]));
  const finish = async () => {
    await followStores(selected);
    onComplete?.();
    void reportFollowStep('picked', selected.length);
  };
  return (
    <PanelScrollViewProvider>
      <View style={[styles.header, { paddingTop: top * 0.75, paddingBottom: rpx(10) }]}>
        <Typography.H3 role="heading">Start Following Stores</Typography.H3>
        <Typography.Text color={Colors.Gray3} mt={rpx(5)}>
          These are our picks for you
        </Typography.Text>
      </View>
      <PanelScrollView
        style={styles.fill}
        contentContainerStyle={[styles.grid, { paddingHorizontal: rpx(5) }]}
        testID={testId('onboarding_follow_store_scroll_view')}
      >
        {loading && <ActivityIndicator color={Colors.Gray3} style={styles.spinner} />}
        {stores.map((store) => (
          <StoreFollowCell
            key={store.id}
            store={store}
            selected={selected.includes(store.id)}
            onPress={toggle}
            style={[styles.cell, { height: rpx(232) }]}
          />
        ))}
      </PanelScrollView>
      <PanelBottomView>
        <AsyncButton
          {...nextButtonStatus(selected.length)}
          onPress={finish}
          testID={testId('onboarding_follow_store_button')}
        />
      </PanelBottomView>
    </PanelScrollViewProvider>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  header: { alignItems: 'center', backgroundColor: 'white' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', flexGrow: 1 },
  cell: { width: '50%' },
  spinner: { flex: 1 },
});

import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { useGoLiveNavigation } from '@/flows/golive/useGoLiveNavigation';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { Pill } from './Pill';
import type { PillsSelectorParams } from './PillsSelectorParams';

const PillsSelection = ({ allOptions, maxItems, onPageViewed, ...params }: PillsSelectorParams) => {
  const { rpx } = useResponsiveContext();
  const { goBack } = useGoLiveNavigation();
  const [selected, setSelected] = useState(params.selected);
  usePageViewTracking((events) => onPageViewed?.(events));
  const toggle = (item: unknown) => {
    const next = selected.includes(item) ? selected.filter((other) => other !== item) : [...selected, item];
    params.onChange(next);
    setSelected(next);
    if (next.length === maxItems) goBack();
  };
  return (
    <PanelScrollView style={styles.page} contentContainerStyle={[styles.pills, { padding: rpx(20) }]}>
      {allOptions.map((item, i) => (
        <Pill
          // biome-ignore lint/suspicious/noArrayIndexKey: items have no name that the selector knows
          key={i}
          title={params.pillTitle(item)}
          image={params.pillImage?.(item)}
          isSelected={selected.includes(item)}
          isDisabled={params.pillDisabled?.(item)}
          onPress={() => toggle(item)}
        />
      ))}
    </PanelScrollView>
  );
};

export const PillsSelectionPage = wrapNavigatorScreen(PillsSelection, ({ route: { params } }) => ({
  title: params?.title,
}));

export const PillSelectorNavigationScreens = { _pillSelector: PillsSelectionPage };

const styles = StyleSheet.create({
  page: { flex: 1 },
  pills: { flexDirection: 'row', flexWrap: 'wrap' },
});

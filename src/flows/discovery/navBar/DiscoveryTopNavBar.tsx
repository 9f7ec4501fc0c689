import { useMemo } from 'react';
import { useDiscoveryContext } from '@/flows/discovery/contexts/useDiscoveryContext';
import { useDiscoveryMetrics } from '@/flows/discovery/useDiscoveryMetrics';
import { usePersistFn } from '@/services/async/usePersistFn';
import { CategoryBar } from './CategoryBar';
import { chipLabel, toNavItems } from './navItems';
import { useOpenNavItem } from './useOpenNavItem';

/** The category bar of the discovery pages. */
export const DiscoveryTopNavBar = () => {
  const discovery = useDiscoveryContext();
  const { activeCategoryId, topCategoryItems } = discovery;
  const items = useMemo(() => toNavItems(topCategoryItems), [topCategoryItems]);
  const open = useOpenNavItem();
  return (
    <CategoryBar
      scope={discovery}
      chips={items.map((item) => ({
        key: item.type === 'home' ? '__home__' : item.id,
        label: chipLabel(item),
      }))}
      activeIndex={1 + topCategoryItems.findIndex(({ id }) => id === activeCategoryId)}
      height={useDiscoveryMetrics().navBarHeight}
      onPress={usePersistFn((index: number) => {
        const item = items[index];
        if (item) open(item, index);
      })}
    />
  );
};

import { useMemo } from 'react';
import { useDiscoveryContext } from '@/flows/discovery/contexts/useDiscoveryContext';
import { useDiscoveryMetrics } from '@/flows/discovery/useDiscoveryMetrics';
import { usePersistFn } from '@/services/async/usePersistFn';
import { CategoryBar } from './CategoryBar';
import { toNavItems } from './navItems';
import { useOpenNavItem } from './useOpenNavItem';

/** The bar of the discovery pages. */
export const DiscoveryTopNavBar = () => {
  const discovery = useDiscoveryContext();
  const { activeCategoryId, topCategoryItems } = discovery;
  const items = useMemo(() => toNavItems(topCategoryItems), [topCategoryItems]);
  const open = useOpenNavItem();
  return (
    <CategoryBar
      scope={discovery}
      chips={items.map((item) =>
        item.type === 'home' ? { key: '__home__', label: 'Home' } : { key: item.id, label: item.name },
      )}
      activeIndex={1 + topCategoryItems.findIndex(({ id }) => id === activeCategoryId)}
      height={useDiscoveryMetrics().navBarHeight}
      onPress={usePersistFn((index: number) => {
        const item = items[index];
        if (item) open(item, index);
      })}
    />
  );
};

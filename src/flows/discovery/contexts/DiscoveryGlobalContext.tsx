import { createContext, type PropsWithChildren, useMemo } from 'react';
import type { TopCategoryItem } from './topCategories';
import { useDiscoveryTopCategories } from './useDiscoveryTopCategories';

export const DiscoveryGlobalContext = createContext<{ topCategoryItems: TopCategoryItem[] }>({
  topCategoryItems: [],
});

/** Loads the categories once for the whole run of the app. */
export const DiscoveryGlobalProvider = ({ children }: PropsWithChildren) => {
  const topCategoryItems = useDiscoveryTopCategories({ provider: 'category-rows' });
  const discovery = useMemo(() => ({ topCategoryItems }), [topCategoryItems]);
  return <DiscoveryGlobalContext value={discovery}>{children}</DiscoveryGlobalContext>;
};

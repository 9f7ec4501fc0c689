import { createContext, type PropsWithChildren, useMemo } from 'react';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';
import { BehaviorSubject } from 'rxjs';
import type { Category } from '@/domain/profile/Category';
import { useAllEnabledSellerCategories } from '@/services/categories/useAllEnabledSellerCategories';
import { isDebugEnabled, makeDebug } from '@/services/debug';

const debug = makeDebug('discovery', isDebugEnabled('discovery'));

/** The state of the shop's category bar. Index 0 stands for all products. */
export interface Shopping {
  categoryUrlCode?: string;
  allCategories: Category[];
  activeCategoryId?: string;
  initialIndex: number;
  /** The selected index, once for React and once for animations: always set both. */
  currentIndex$: BehaviorSubject<number>;
  currentIndexSharedValue: SharedValue<number>;
  contentOffset: SharedValue<number>;
  pagerContentSize: SharedValue<number>;
}

export const ShoppingContext = createContext<Shopping | null>(null);

export const ShoppingContextProvider = ({
  categoryUrlCode,
  children,
}: PropsWithChildren<{ categoryUrlCode?: string }>) => {
  const allCategories = useAllEnabledSellerCategories();
  const place = categoryUrlCode ? allCategories.findIndex(({ slug }) => slug === categoryUrlCode) : -1;
  const activeCategoryId = allCategories[place]?.id;
  const initialIndex = place + 1;
  debug('discovery context values: %o', { activeCategoryId, categoryUrlCode, initialIndex });

  const currentIndex$ = useMemo(() => new BehaviorSubject(initialIndex), [initialIndex]);
  const currentIndexSharedValue = useSharedValue(initialIndex);
  const contentOffset = useSharedValue(0);
  const pagerContentSize = useSharedValue(0);
  const shopping = useMemo(
    (): Shopping => ({
      categoryUrlCode,
      allCategories,
      activeCategoryId,
      initialIndex,
      currentIndex$,
      currentIndexSharedValue,
      contentOffset,
      pagerContentSize,
    }),
    [
      categoryUrlCode,
      allCategories,
      activeCategoryId,
      initialIndex,
      currentIndex$,
      currentIndexSharedValue,
      contentOffset,
      pagerContentSize,
    ],
  );
  return <ShoppingContext value={shopping}>{children}</ShoppingContext>;
};

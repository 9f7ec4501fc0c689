import { createContext, type PropsWithChildren, type RefObject, useMemo, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';
import { BehaviorSubject } from 'rxjs';
import { isDebugEnabled, makeDebug } from '@/services/debug';
import type { TopCategoryItem } from './topCategories';
import { useDiscoveryGlobalContext } from './useDiscoveryGlobalContext';

const debug = makeDebug('discovery', isDebugEnabled('discovery'));

interface WidgetEntry {
  onContainerScroll(event: NativeSyntheticEvent<NativeScrollEvent>): void;
}
/** What the category bar, the pager and the rows of one discovery tab share. */
export interface Discovery {
  categoryUrlCode?: string;
  activeCategoryId?: string;
  topCategoryItems: TopCategoryItem[];
  /** Places in the bar: 0 is the home, n the n-th category. */
  initialIndex: number;
  /** The chosen place, once for the app's thread and once for animations: write both together. */
  currentIndex$: BehaviorSubject<number>;
  currentIndexSharedValue: SharedValue<number>;
  /** The pager writes these, the bar follows them. */
  contentOffset: SharedValue<number>;
  pagerContentSize: SharedValue<number>;
  referralGiftingWidgetEntryRef: RefObject<WidgetEntry | null>;
}

export const DiscoveryContext = createContext<Discovery | null>(null);

type DiscoveryContextProviderProps = PropsWithChildren<{
  categoryUrlCode?: string;
  activeCategoryId?: string;
}>;

export const DiscoveryContextProvider = ({
  categoryUrlCode,
  activeCategoryId: givenCategoryId,
  children,
}: DiscoveryContextProviderProps) => {
  const { topCategoryItems } = useDiscoveryGlobalContext();
  const activeCategoryId =
    givenCategoryId ?? topCategoryItems.find(({ urlCode }) => urlCode === categoryUrlCode)?.id;
  const initialIndex = activeCategoryId
    ? 1 + topCategoryItems.findIndex(({ id }) => id === activeCategoryId)
    : 0;
  debug('discovery context values: %o', { activeCategoryId, categoryUrlCode, initialIndex });

  const currentIndex$ = useMemo(() => new BehaviorSubject(initialIndex), [initialIndex]);
  const currentIndexSharedValue = useSharedValue(initialIndex);
  const contentOffset = useSharedValue(0);
  const pagerContentSize = useSharedValue(0);
  const referralGiftingWidgetEntryRef = useRef<WidgetEntry>(null);
  const discovery = useMemo(
    (): Discovery => ({
      categoryUrlCode,
      activeCategoryId,
      topCategoryItems,
      initialIndex,
      currentIndex$,
      currentIndexSharedValue,
      contentOffset,
      pagerContentSize,
      referralGiftingWidgetEntryRef,
    }),
    [
      categoryUrlCode,
      activeCategoryId,
      topCategoryItems,
      initialIndex,
      currentIndex$,
      currentIndexSharedValue,
      contentOffset,
      pagerContentSize,
    ],
  );
  return <DiscoveryContext value={discovery}>{children}</DiscoveryContext>;
};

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
/** State that the category bar, the pager and the rows of one discovery page share. */
export interface Discovery {
  categoryUrlCode?: string;
  activeCategoryId?: string;
  topCategoryItems: TopCategoryItem[];
  /** Index in the category bar: 0 is "Home", n is the n-th category. */
  initialIndex: number;
  /** The selected index, once for React and once for animations: always set both. */
  currentIndex$: BehaviorSubject<number>;
  currentIndexSharedValue: SharedValue<number>;
  /** The pager's scroll offset and the total width of its pages. The category bar scrolls along with them. */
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

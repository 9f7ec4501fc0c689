import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { whenIdle } from '@/components/snackbar/whenIdle';
import { CategoryBar } from '@/flows/discovery/navBar/CategoryBar';
import { useDiscoveryMetrics } from '@/flows/discovery/useDiscoveryMetrics';
import { useShoppingContext } from '@/flows/shop/useShoppingContext';
import { usePersistFn } from '@/services/async/usePersistFn';
import { isDebugEnabled, makeDebug } from '@/services/debug';
import { isWeb } from '@/services/environment';

const debug = makeDebug('discovery', isDebugEnabled('shopping'));

/** The shop's category bar: "All Products", and a chip for each category. */
export const ShopTopNavBar = () => {
  const shopping = useShoppingContext();
  const { allCategories, initialIndex, currentIndex$, currentIndexSharedValue } = shopping;
  const navigation = useNavigation();
  const chips = useMemo(
    () => [
      { key: '__default__', label: 'All Products' },
      ...allCategories.map(({ id, title }) => ({ key: id, label: title })),
    ],
    [allCategories],
  );
  const open = usePersistFn((index: number) => {
    debug('pressed item: %o at %s', chips[index], index);
    if (currentIndex$.value !== index) {
      currentIndex$.next(index);
      currentIndexSharedValue.value = index;
    }
    const params = { categoryUrlCode: index ? allCategories[index - 1]?.slug : undefined };
    if (isWeb) navigation.setParams(params);
    else whenIdle(() => navigation.setParams(params));
  });
  return (
    <CategoryBar
      scope={shopping}
      chips={chips}
      activeIndex={initialIndex}
      height={useDiscoveryMetrics().navBarHeight}
      centred
      onPress={open}
    />
  );
};

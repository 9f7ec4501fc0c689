import { useEffect } from 'react';
import { screenOptionsForLightMode } from '@/components/header/screenOptionsForLightMode';
import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';
import { useClearGuestUserOnUnmounted } from '@/flows/purchase/guest/useClearGuestUser';
import { useLeaveFromHere } from '@/flows/purchase/useLeaveFromHere';
import { currentUserId$ } from '@/services/session/currentUserId$';
import type { PurchaseSuccessParams } from './PurchaseSuccessParams';

const Content = lazy(() => import('./PurchaseSuccessPageContent'));

const Page = (params: PurchaseSuccessParams) => {
  // The product's page may have gone already, and a guest can still open an account here.
  useClearGuestUserOnUnmounted();
  const leave = useLeaveFromHere();
  // It shows the order with its address, and whoever comes after a sign-out may be somebody else.
  useEffect(() => {
    const following = currentUserId$.subscribe((uid) => uid ?? leave());
    return () => following.unsubscribe();
  }, [leave]);
  return <Content {...params} />;
};

export const PurchaseSuccessPage = wrapLazyNavigatorScreen(
  Page,
  screenOptionsForLightMode({ headerShown: false, title: ' ' }),
);

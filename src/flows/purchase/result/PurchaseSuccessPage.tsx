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
  // Keeps a guest signed in after the product's page has closed, since the guest can still create an account here.
  useClearGuestUserOnUnmounted();
  const leave = useLeaveFromHere();
  // Closes at sign-out: the page shows the buyer's address, and the next user may be another person.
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

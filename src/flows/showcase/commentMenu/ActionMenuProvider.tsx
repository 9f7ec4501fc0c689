import { type PropsWithChildren, Suspense, useMemo, useRef, useState } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Subject } from 'rxjs';
import { ErrorBoundary, type ErrorFallbackProps } from '@/components/errors/ErrorBoundary';
import { FailedDialog } from '@/components/errors/FailedDialog';
import { AriaHiddenWhenCovered } from '@/components/modals/AriaHiddenWhenCovered';
import { lazy } from '@/components/navigation/lazy';
import { ActionMenuContext, type ActionMenuProps, useActionMenu } from './ActionMenuContext';

const WiredActionMenu = lazy(() => import('./WiredActionMenu'));

const FailedMenu = (failure: ErrorFallbackProps) => {
  const { dismissActionMenu } = useActionMenu();
  return <FailedDialog {...failure} onClose={() => dismissActionMenu(false)} />;
};

const FADE = 350;

/** Lets any component of a show open the menu of a comment, and renders that menu over the show. */
export const ActionMenuProvider = ({ children }: PropsWithChildren) => {
  const [opened, setOpened] = useState<{ request: ActionMenuProps; key: number }>();
  const opacity = useSharedValue(0);
  const isClosing = useRef(false);
  const menu = useMemo(() => {
    const close = (then?: () => void) => {
      then?.();
      setOpened(undefined);
    };
    return {
      opacity,
      upvoted$: new Subject<string>(),
      showActionMenu: (request: ActionMenuProps) => {
        isClosing.current = false;
        opacity.value = 0;
        setOpened((last) => ({ request, key: (last?.key ?? 0) + 1 }));
      },
      dismissActionMenu: (animated = true, then?: () => void) => {
        if (!animated) return close();
        // Ignore a second tap: it would replace the action that the first one has chosen.
        if (isClosing.current) return;
        isClosing.current = true;
        opacity.value = withTiming(0, { duration: FADE }, (finished) => {
          if (finished) scheduleOnRN(close, then);
        });
      },
    };
  }, [opacity]);
  return (
    <ActionMenuContext value={menu}>
      <AriaHiddenWhenCovered isCovered={opened !== undefined}>{children}</AriaHiddenWhenCovered>
      {opened && (
        <ErrorBoundary key={opened.key} fallback={FailedMenu}>
          <Suspense>
            <WiredActionMenu {...opened.request} />
          </Suspense>
        </ErrorBoundary>
      )}
    </ActionMenuContext>
  );
};

import { useEffect, useState } from 'react';
import { useAppContext } from '@/appComponents/AppContext';
import type { RootNavigation, RootStackParamList } from '@/components/navigation/routes';

type Presentation = Omit<NonNullable<RootStackParamList['onboarding']>, 'initialRouteName'>;

/** Notifies the code that opened the sign-in whether it was completed or cancelled. */
export const useLoginPresentation = ({ onCreated, onDone, onCancel }: Presentation) => {
  const { onboardingCompletionHandler: handler } = useAppContext();
  const [callbacks] = useState({ onCreated, onDone, onCancel });
  useEffect(() => {
    let isDone = false;
    const finish = (navigation: RootNavigation) => {
      isDone = true;
      callbacks.onDone?.(navigation);
    };
    if (callbacks.onDone) handler.current = finish;
    callbacks.onCreated?.();
    return () => {
      if (handler.current === finish) handler.current = undefined;
      if (!isDone) callbacks.onCancel?.();
    };
  }, [callbacks, handler]);
};

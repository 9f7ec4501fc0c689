import { useEffect, useState } from 'react';
import { useAppContext } from '@/appComponents/AppContext';
import type { RootNavigation, RootStackParamList } from '@/components/navigation/routes';

type Presentation = Omit<NonNullable<RootStackParamList['onboarding']>, 'initialRouteName'>;

/** Notifies the code that opened the sign-in whether it was completed or cancelled. */
export const useLoginPresentation = ({ onCreated, onDone, onCancel }: Presentation) => {
  const { onboardingCompletionHandler: handler } = useAppContext();
  const [asked] = useState({ onCreated, onDone, onCancel });
  useEffect(() => {
    let isDone = false;
    const finish = (navigation: RootNavigation) => {
      isDone = true;
      asked.onDone?.(navigation);
    };
    if (asked.onDone) handler.current = finish;
    asked.onCreated?.();
    return () => {
      if (handler.current === finish) handler.current = undefined;
      if (!isDone) asked.onCancel?.();
    };
  }, [asked, handler]);
};

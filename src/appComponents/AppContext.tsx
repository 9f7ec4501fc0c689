import { createContext, type PropsWithChildren, type RefObject, useContext, useState } from 'react';
import { BehaviorSubject } from 'rxjs';
import type { RootNavigation } from '@/components/navigation/routes';
import type { CurrentShow } from '@/domain/show/CurrentShow';

/** As it was when the viewer came to it. */
export type WatchedShow = CurrentShow & {
  /** Watched in a preview that stands in another page. */
  isNested?: boolean;
};

interface AppContextValue {
  /** The show that the show room displays. */
  currentShow$: BehaviorSubject<WatchedShow | undefined>;
  /** The profile that a profile page opened last. */
  currentProfileId$: BehaviorSubject<string | undefined>;
  /** Called when onboarding completes, in place of going home. */
  onboardingCompletionHandler: RefObject<((navigation: RootNavigation) => void) | undefined>;
}

// Every screen stands inside the provider; outside it there is nothing to share.
export const AppContext = createContext(undefined as unknown as AppContextValue);

const createAppContext = (): AppContextValue => ({
  currentShow$: new BehaviorSubject<WatchedShow | undefined>(undefined),
  currentProfileId$: new BehaviorSubject<string | undefined>(undefined),
  onboardingCompletionHandler: { current: undefined },
});

export const AppContextProvider = ({ children }: PropsWithChildren) => {
  const [value] = useState(createAppContext);
  return <AppContext value={value}>{children}</AppContext>;
};

export const useAppContext = () => useContext(AppContext);

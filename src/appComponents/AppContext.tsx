import { createContext, type PropsWithChildren, type RefObject, useContext, useState } from 'react';
import { BehaviorSubject } from 'rxjs';
import type { RootNavigation } from '@/components/navigation/routes';
import type { CurrentShow } from '@/domain/show/CurrentShow';

/** The show that the viewer is watching, as it was when opened: later changes aren't included. */
export type WatchedShow = CurrentShow & {
  /** True if the show is watched in a preview on another page. */
  isNested?: boolean;
};

interface AppContextValue {
  /** The show that the viewer is watching, on its own page or in a preview. */
  currentShow$: BehaviorSubject<WatchedShow | undefined>;
  /** The id of the profile that was opened last. */
  currentProfileId$: BehaviorSubject<string | undefined>;
  /** Called when onboarding completes, instead of opening the home page. */
  onboardingCompletionHandler: RefObject<((navigation: RootNavigation) => void) | undefined>;
}

// No default value: every screen is rendered inside the provider.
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

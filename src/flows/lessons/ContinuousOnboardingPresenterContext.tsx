import { createContext, type PropsWithChildren, useState } from 'react';
import { BehaviorSubject } from 'rxjs';

const createPresenterState = () => ({
  /** The posts whose page is open; the last lies on top. */
  presentedPostIds$: new BehaviorSubject<string[]>([]),
  /** True once the seller has followed a post's call to action: no more posts open by themselves until a restart. */
  paused: { current: false },
});
export type PresenterState = ReturnType<typeof createPresenterState>;

export const ContinuousOnboardingPresenterContext = createContext(createPresenterState());

export const ContinuousOnboardingPresenterProvider = ({ children }: PropsWithChildren) => {
  const [state] = useState(createPresenterState);
  return (
    <ContinuousOnboardingPresenterContext value={state}>{children}</ContinuousOnboardingPresenterContext>
  );
};

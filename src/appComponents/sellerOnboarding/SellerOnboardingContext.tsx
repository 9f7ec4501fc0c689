import { createContext, type PropsWithChildren, use, useState } from 'react';
import { BehaviorSubject } from 'rxjs';
import type { CheckListConfig, SellerOnboardingConfig } from '@/domain/publicConfig/PublicConfig';
import { kCheckListWithoutSteps } from '@/domain/sellerOnboarding/getDefaultCheckListConfig';
import type { SellerOnboardingStep } from '@/domain/sellerOnboarding/SellerOnboardingStep';

export interface SellerOnboardingContextProps {
  /** Whether the signed-in seller has to complete the checklist. */
  enabled: boolean;
  /** The steps are a stream, so that a change of them doesn't re-render every reader of the context. */
  steps$: BehaviorSubject<SellerOnboardingStep[]>;
  config?: SellerOnboardingConfig;
  synthesizedCheckListConfig: CheckListConfig;
  forceCompletionBeforeProceeding: boolean;
  sellerOnboardingCompleted: boolean;
  shouldPresent: boolean;
  /** True once it is known that the signed-in seller has no checklist to complete. Always false for other users. */
  isKnownDone: boolean;
}

/** The value while there is no checklist to complete, or while that isn't known yet. */
const disabled: SellerOnboardingContextProps = {
  enabled: false,
  steps$: new BehaviorSubject<SellerOnboardingStep[]>([]),
  synthesizedCheckListConfig: kCheckListWithoutSteps,
  forceCompletionBeforeProceeding: false,
  sellerOnboardingCompleted: true,
  shouldPresent: false,
  isKnownDone: false,
};
export const knownDone: SellerOnboardingContextProps = { ...disabled, isKnownDone: true };

export const SellerOnboardingContext = createContext(disabled);
export const useSellerOnboardingContext = () => use(SellerOnboardingContext);

/** Sets the value of `SellerOnboardingContext`; null resets it. */
const PublishContext = createContext<(value: SellerOnboardingContextProps | null) => void>(() => {});
export const usePublishSellerOnboarding = () => use(PublishContext);

export const SellerOnboardingContextProvider = ({ children }: PropsWithChildren) => {
  const [published, publish] = useState<SellerOnboardingContextProps | null>(null);
  return (
    <PublishContext value={publish}>
      <SellerOnboardingContext value={published ?? disabled}>{children}</SellerOnboardingContext>
    </PublishContext>
  );
};

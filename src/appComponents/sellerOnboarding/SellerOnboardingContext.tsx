import { createContext, type PropsWithChildren, use, useState } from 'react';
import { BehaviorSubject } from 'rxjs';
import type { CheckListConfig, SellerOnboardingConfig } from '@/domain/publicConfig/PublicConfig';
import { kCheckListWithoutSteps } from '@/domain/sellerOnboarding/getDefaultCheckListConfig';
import type { SellerOnboardingStep } from '@/domain/sellerOnboarding/SellerOnboardingStep';

export interface SellerOnboardingContextProps {
  /** The signed-in seller has the checklist to do. */
  enabled: boolean;
  /** Steps change through it alone, so that the context's readers are not drawn anew for each. */
  steps$: BehaviorSubject<SellerOnboardingStep[]>;
  config?: SellerOnboardingConfig;
  synthesizedCheckListConfig: CheckListConfig;
  forceCompletionBeforeProceeding: boolean;
  sellerOnboardingCompleted: boolean;
  shouldPresent: boolean;
  /** False for a seller until it is known that nothing is due. */
  isKnownDone: boolean;
}

/** The value for everybody who has no checklist to do. */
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

/** Takes what is known of a seller's checklist, and null when that no longer holds. */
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

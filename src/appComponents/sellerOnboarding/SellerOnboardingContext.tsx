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
}

/** The value for everybody who has no checklist to do. */
const disabled: SellerOnboardingContextProps = {
  enabled: false,
  steps$: new BehaviorSubject<SellerOnboardingStep[]>([]),
  synthesizedCheckListConfig: kCheckListWithoutSteps,
  forceCompletionBeforeProceeding: false,
  sellerOnboardingCompleted: true,
  shouldPresent: false,
};

export const SellerOnboardingContext = createContext(disabled);
export const useSellerOnboardingContext = () => use(SellerOnboardingContext);

/** Takes the value of a checklist that is due, and null when it no longer is. */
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

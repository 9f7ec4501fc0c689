const steps = {
  getStarted: { action: 'Get Started', progress: 0, canGoBack: false },
  prerequisites: { action: 'Email me to finish via desktop', progress: 0.25, canGoBack: true },
  setupConnections: { action: 'Connect Accounts', progress: 0.5, canGoBack: true },
  setupChannels: { action: 'Finish Setup', progress: 0.75, canGoBack: true },
  finished: { action: 'Create Your 1st Chat Flow', progress: 1, canGoBack: false },
};
export type RovantaOnboardingStep = keyof typeof steps;

export const progressAt = (step: RovantaOnboardingStep) => steps[step].progress;

export const canGoBackFrom = (step: RovantaOnboardingStep) => steps[step].canGoBack;

/** If the connections had expired, the seller has created chat flows before: the last button then doesn't say "1st". */
export const getRovantaOnboardingActionTitleByStep = (step: RovantaOnboardingStep, hadExpired: boolean) =>
  step === 'finished' && hadExpired ? 'Create Chat Flow' : steps[step].action;

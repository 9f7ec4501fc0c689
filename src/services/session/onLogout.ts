import { captureException } from '@/services/errors/captureException';

const steps = new Set<() => void>();

/** Registers a function that clears a feature's data of the user after each `logout`. Returns one that removes it. */
export const onLogout = (forget: () => void) => {
  steps.add(forget);
  return () => void steps.delete(forget);
};

export const runLogoutSteps = () => {
  for (const forget of steps) {
    try {
      forget();
    } catch (failure) {
      captureException(failure);
    }
  }
};

import { captureException } from '@/services/errors/captureException';

const steps = new Set<() => void>();

/** Runs after every sign-out that the user asked for: features forget here what was the user's. */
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

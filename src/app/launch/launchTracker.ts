import { makeDebug } from '@/services/debug';
import { hideSplashScreen, holdSplashScreen } from './splashScreen';

const debug = makeDebug('launch');
const begun = new Map<string, number>();

/** Beginning a running span again keeps its start time; ending one that isn't running does nothing. */
export const beginLaunchTrackingSpan = (name: string) => {
  if (!begun.has(name)) begun.set(name, performance.now());
};

export const endLaunchTrackingSpan = (name: string) => {
  const at = begun.get(name);
  if (at === undefined) return;
  begun.delete(name);
  debug.success('%s took %d ms', name, Math.round(performance.now() - at));
};

export const launchBegin = ({ preventSplashScreenAutoHide }: { preventSplashScreenAutoHide: boolean }) => {
  beginLaunchTrackingSpan('launch');
  if (preventSplashScreenAutoHide) holdSplashScreen();
};

export const launchFinish = () => {
  endLaunchTrackingSpan('launch');
  hideSplashScreen();
};

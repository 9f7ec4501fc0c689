import { requireOptionalNativeModule } from 'expo';
import type { AppSharing } from './appSharing';

/** Missing where the build comes without the app's own native code: then the phone's share sheet serves. */
export const appSharing = requireOptionalNativeModule<AppSharing>('AppSharing');

import { Platform } from 'react-native';
import type { ShareResult } from './ShareResult';

/** Whether something was really shared, as far as the platform reports it. */
export const isShareSuccess = ({ success }: ShareResult) =>
  Platform.select({ web: true, ios: success ?? true, default: Boolean(success) });

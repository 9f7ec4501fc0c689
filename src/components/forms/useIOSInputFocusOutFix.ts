import type { RefObject } from 'react';
import type { TextInput } from 'react-native';

/** Does nothing in the phone app: only browsers need this fix. */
export const useIOSInputFocusOutFix = (_field: RefObject<TextInput | null>) => {};

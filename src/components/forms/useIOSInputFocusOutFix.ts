import type { RefObject } from 'react';
import type { TextInput } from 'react-native';

/** Only browsers need it. */
export const useIOSInputFocusOutFix = (_field: RefObject<TextInput | null>) => {};

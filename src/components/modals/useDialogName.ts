import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Only browsers need it: in the phone app, screen readers read out the title automatically. */
export const useDialogName = (_dialog?: RefObject<View | null>): void => {};

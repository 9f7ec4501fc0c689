import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Phones read out the title itself. */
export const useDialogName = (_dialog?: RefObject<View | null>): void => {};

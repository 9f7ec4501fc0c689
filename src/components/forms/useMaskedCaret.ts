import type { TextInputProps } from 'react-native';

/** Phones keep the caret by themselves while a masked text changes. */
export const useMaskedCaret = (_shown: string): Pick<TextInputProps, 'onChange'> => ({});

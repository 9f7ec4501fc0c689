import type { TextInputProps } from 'react-native';

/** In the phone app, text fields keep the caret in its place while a masked text changes. */
export const useMaskedCaret = (_shown: string): Pick<TextInputProps, 'onChange'> => ({});

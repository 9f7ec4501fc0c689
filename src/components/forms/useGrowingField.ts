import { useRef } from 'react';
import type { TextInput } from 'react-native';

/** Makes a multiline field as high as its text. In the phone app, text fields do that automatically. */
export const useGrowingField = (_text: string) => useRef<TextInput>(null);

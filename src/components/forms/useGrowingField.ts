import { useRef } from 'react';
import type { TextInput } from 'react-native';

/** Makes a multiline field as high as its text. Phones do that automatically. */
export const useGrowingField = (_text: string) => useRef<TextInput>(null);

import { useRef } from 'react';
import type { TextInput } from 'react-native';

/** For a multiline field that is as high as its text: phones do that by themselves. */
export const useGrowingField = (_text: string) => useRef<TextInput>(null);

import './browserFields';
import type { TextStyle } from 'react-native';

/** Removes the browser's focus outline from a text field, whose box shows the focus instead. */
export const bareField: TextStyle = { outlineStyle: 'solid', outlineWidth: 0 };

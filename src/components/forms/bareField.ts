import './browserFields';
import type { TextStyle } from 'react-native';

/** A text field without the browser's own look; its box shows the focus. */
export const bareField: TextStyle = { outlineStyle: 'solid', outlineWidth: 0 };

import { Asset } from 'expo-asset';
import { fonts } from './fonts';
import './pointerFeedback.web';

// The browser fetches a face when a text first uses it, and shows that text only in its own face.
const rules = Object.entries(fonts).map(
  ([family, file]) =>
    `@font-face{font-family:"${family}";src:url("${Asset.fromModule(file).uri}");font-display:block}`,
);
const style = document.createElement('style');
style.textContent = rules.join('');
document.head.append(style);

export const useAppFonts = (): boolean => true;

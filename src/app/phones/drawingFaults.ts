import { StyleSheet } from 'react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';

/** The style properties that the phone app's views support. */
const knownStyles: object =
  // biome-ignore lint/suspicious/noReactNativeDeepImports: the list has no public name
  require('react-native/Libraries/Components/View/ReactNativeStyleAttributes').default;
/** React Navigation's stack sets this browser style on its own cards. */
const STACK_STYLE = 'visibility';
const LENGTH =
  /^((min|max)?(width|height)|top|right|bottom|left|start|end|(margin|padding|inset).*|.*gap|flexBasis|border.*(Width|Radius)|fontSize|lineHeight|letterSpacing)$/i;
const TEXT_HOLDERS = ['Text', 'TextInput'];

const styleFaults = ({ type, props }: ReactTestRendererJSON) =>
  Object.entries(StyleSheet.flatten(props.style) ?? {}).flatMap(([key, value]) => {
    if (value === undefined || key === STACK_STYLE) return [];
    if (!(key in knownStyles)) return [`${type} has the style ${key}, which only browsers know`];
    const isBrowserLength =
      LENGTH.test(key) && typeof value === 'string' && !/^(auto|-?[\d.]+%)$/.test(value);
    return isBrowserLength ? [`${type} has the length ${key}: "${value}"`] : [];
  });

/** Finds what the test renderer accepts in a tree of host views, but the phone app can't render. */
export const drawingFaults = (view: ReactTestRendererJSON): string[] => [
  ...(/^[a-z]/.test(view.type) ? [`<${view.type}> is an element of browsers`] : []),
  ...styleFaults(view),
  ...(view.children ?? []).flatMap((child) => {
    if (typeof child !== 'string') return drawingFaults(child);
    return TEXT_HOLDERS.includes(view.type) ? [] : [`"${child}" stands in ${view.type}, outside any Text`];
  }),
];

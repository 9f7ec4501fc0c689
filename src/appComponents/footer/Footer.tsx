import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isWeb } from '@/services/environment';
import { WebFooter } from './WebFooter';

/** Ends a page outside discovery: with the web site's foot in a browser, and clear of the screen's lower edge. */
const Footer = () => {
  const { bottom } = useSafeAreaInsets();
  return (
    <>
      {isWeb && <WebFooter />}
      <View style={{ height: bottom > 0 ? 20 + bottom : 0 }} />
    </>
  );
};
export default Footer;

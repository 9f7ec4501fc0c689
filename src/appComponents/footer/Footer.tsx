import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isWeb } from '@/services/environment';
import { WebFooter } from './WebFooter';

/** The end of a page: the web site's footer in browsers, and space for the bottom safe area. */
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

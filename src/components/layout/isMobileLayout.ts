import { Dimensions } from 'react-native';
import { isPhoneLayout } from './layoutRules';

/** For code outside components: the answer holds for the window as it is now. */
export const isMobileLayout = () => isPhoneLayout(Dimensions.get('window'));

import { Dimensions } from 'react-native';
import { isPhoneLayout } from './layoutRules';

/** Whether the window has the phone layout now. Components use `useIsMobileLayout`, which updates with the window. */
export const isMobileLayout = () => isPhoneLayout(Dimensions.get('window'));

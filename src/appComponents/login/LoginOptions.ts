import type { StyleProp, TextStyle } from 'react-native';

/** What the login modal shows; the onboarding screens have their own words. */
interface LoginModalParams {
  skipOnboarding?: boolean;
  avatar?: string;
  headerText?: string;
  headerTextStyle?: StyleProp<TextStyle>;
  title?: string;
  bodyText?: string;
}

export interface LoginOptions extends LoginModalParams {
  /** "auto" opens the onboarding screens on phones and the login modal on wide layouts. */
  type?: 'auto' | 'new-onboarding-flow' | 'modal';
  /** False when nobody has asked for it: such a sign-in gives way to what the user is doing. */
  proactively?: boolean;
}

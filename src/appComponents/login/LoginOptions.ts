import type { StyleProp, TextStyle } from 'react-native';

/** Options of the login modal; the onboarding screens ignore them. */
interface LoginModalParams {
  skipOnboarding?: boolean;
  avatar?: string;
  headerText?: string;
  headerTextStyle?: StyleProp<TextStyle>;
  title?: string;
  bodyText?: string;
}

export interface LoginOptions extends LoginModalParams {
  /** "auto" opens the onboarding screens on phone layouts and the login modal on wide ones. */
  type?: 'auto' | 'new-onboarding-flow' | 'modal';
  /** False if the user didn't ask to sign in: `useSuppressLoginPresentation` can then prevent it. */
  proactively?: boolean;
}

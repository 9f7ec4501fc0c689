import { Platform, View } from 'react-native';

/** The element for the captcha that browsers may show before a text message is sent. */
export const CaptchaPlace = ({ id }: { id: string }) => Platform.OS === 'web' && <View nativeID={id} />;

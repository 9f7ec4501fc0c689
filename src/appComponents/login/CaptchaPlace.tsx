import { Platform, View } from 'react-native';

/** Where browsers may be asked to prove that a person sends the text message. */
export const CaptchaPlace = ({ id }: { id: string }) => Platform.OS === 'web' && <View nativeID={id} />;

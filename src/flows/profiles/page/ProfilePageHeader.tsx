import { View } from 'react-native';

/** Whose page it is, and what can be done about them. */
export const ProfilePageHeader = (_: { title?: string }) => <View />;

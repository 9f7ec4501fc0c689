import { Alert } from 'react-native';

/** Ends once the host has dismissed it. */
export const showPracticeAlert = (minutes: number) =>
  new Promise<void>((resolve) =>
    Alert.alert(
      'Practice Mode',
      'You are currently in Practice Mode, only people with the link that you shared can tune in.',
      [{ text: `Tell me ${minutes} minutes later`, onPress: () => resolve() }],
    ),
  );

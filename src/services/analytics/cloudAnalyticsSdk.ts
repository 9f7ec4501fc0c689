export { getAnalytics, logEvent, setUserId } from '@react-native-firebase/analytics';

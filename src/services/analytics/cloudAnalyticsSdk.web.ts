export { getAnalytics, logEvent, setUserId } from 'firebase/analytics';

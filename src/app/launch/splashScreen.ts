import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

export const holdSplashScreen = () => void preventAutoHideAsync();

export const hideSplashScreen = () => void hideAsync();

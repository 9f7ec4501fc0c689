import { BlurView } from 'expo-blur';
import { StyleSheet } from 'react-native';

/** Dims the show behind a comment's menu. */
export const MenuBackground = () => <BlurView tint="dark" intensity={100} style={StyleSheet.absoluteFill} />;

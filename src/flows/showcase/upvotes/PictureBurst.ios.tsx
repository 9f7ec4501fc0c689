import LottieView from 'lottie-react-native';
import { StyleSheet } from 'react-native';

/** Sparks behind the author's avatar when a comment has just been upvoted. */
export const PictureBurst = () => (
  <LottieView source={require('@assets/shows/burst.json')} autoPlay loop={false} style={styles.burst} />
);

const styles = StyleSheet.create({
  burst: { position: 'absolute', top: -5, left: -5, width: 60, height: 60 },
});

import { Pressable } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { Colors } from '@/components/look/Colors';
import type Native from './SwitchBtn';

/** Browsers have no native switch, so this one imitates that of phones. */
const SwitchBtn: typeof Native = ({ value = false, toggleSwitch, disabled, style, 'aria-label': label }) => (
  <Pressable
    role="switch"
    aria-checked={value}
    aria-label={label}
    disabled={disabled}
    onPress={() => toggleSwitch?.(!value)}
    style={[styles.switch, disabled && styles.disabled, style]}
  >
    <Animated.View style={[styles.track, { backgroundColor: value ? Colors.Green : Colors.Gray3 }]} />
    <Animated.View style={[styles.thumb, { transform: [{ translateX: value ? 20 : 0 }] }]} />
  </Pressable>
);
export default SwitchBtn;

const styles = css.create({
  switch: { width: 50, height: 30, borderRadius: 15 },
  disabled: { opacity: 0.5 },
  track: {
    position: 'absolute',
    width: 50,
    height: 30,
    borderRadius: 15,
    transitionProperty: 'backgroundColor',
    transitionDuration: 180,
  },
  thumb: {
    width: 26,
    height: 26,
    margin: 2,
    borderRadius: 13,
    backgroundColor: Colors.White,
    boxShadow: '0px 2px 5px rgba(0, 0, 0, 0.25)',
    transitionProperty: 'transform',
    transitionDuration: 180,
    transitionTimingFunction: 'ease-out',
  },
});

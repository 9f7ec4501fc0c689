import { type StyleProp, Switch, type ViewStyle } from 'react-native';
import { Colors } from '@/components/look/Colors';

interface SwitchBtnProps {
  value?: boolean;
  toggleSwitch?: (value: boolean) => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  'aria-label'?: string;
}

/**
 * The platform's own switch in the app's colours. In the phone app, it takes its label only as `accessibilityLabel`.
 */
const SwitchBtn = ({ toggleSwitch, 'aria-label': label, ...props }: SwitchBtnProps) => (
  <Switch
    {...props}
    accessibilityLabel={label}
    onValueChange={toggleSwitch}
    trackColor={{ false: Colors.Gray3, true: Colors.Green }}
    thumbColor={Colors.White}
    ios_backgroundColor={Colors.Gray3}
  />
);
export default SwitchBtn;

import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { SettingsParamList } from './SettingsParamList';

/** Navigation between the settings pages. Works only inside one of them. */
export const useSettingsNavigation = () => useNavigation<StackNavigationProp<SettingsParamList>>();

import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { SettingsParamList } from './SettingsParamList';

/** Opens the pages of the settings, from one of them. */
export const useSettingsNavigation = () => useNavigation<StackNavigationProp<SettingsParamList>>();

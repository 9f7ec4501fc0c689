import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { SetupChannel } from './connections/useSetupRovantaChannels';

export type RovantaOnboardingParamList = {
  _getStarted: undefined;
  _prerequisites: undefined;
  _setupConnections: undefined;
  _setupChannels: { channels: SetupChannel[] };
  _finished: undefined;
};

export const useRovantaOnboardingNavigation = () =>
  useNavigation<StackNavigationProp<RovantaOnboardingParamList>>();

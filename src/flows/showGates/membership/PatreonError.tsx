import { GateErrorScreen } from '@/flows/showGates/GateErrorScreen';
import type { PatreonParamList } from './PatreonParamList';
import { PATREON_RED } from './PatreonStep';

export const PatreonError = ({ message }: PatreonParamList['patreonError']) => (
  <GateErrorScreen
    message={message || 'Could not join to show'}
    buttonColor={PATREON_RED}
    buttonTextColor="white"
  />
);

import { BackButton } from '@/components/buttons/BackButton';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { LeaveGateButton } from '@/flows/showGates/LeaveGateButton';
import { JoinShow } from './JoinShow';
import { LoginPatreon } from './LoginPatreon';
import { PatreonError } from './PatreonError';

const innerStep = { headerTransparent: true, headerLeft: () => <BackButton style={{ marginLeft: 8 }} /> };

export const PatreonFlowScreens = {
  loginPatreon: wrapNavigatorScreen(LoginPatreon, { title: 'Log in', headerLeft: () => <LeaveGateButton /> }),
  joinShow: wrapNavigatorScreen(JoinShow, { ...innerStep, title: 'Locked' }),
  patreonError: wrapNavigatorScreen(PatreonError, { ...innerStep, title: ' ' }),
};

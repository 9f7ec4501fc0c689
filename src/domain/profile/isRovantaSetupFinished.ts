import { RovantaConnectionStatus } from '@/domain/enums/sellerTools';
import type { PrivateProfile } from './PrivateProfile';

export const isRovantaSetupFinished = ({ rovanta }: PrivateProfile) =>
  !!rovanta?.onboardingFinished && rovanta.connectionStatus === RovantaConnectionStatus.Success;

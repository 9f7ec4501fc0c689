import { Platform } from 'react-native';
import { NewAppLogo } from '@/components/avatars/NewAppLogo';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { StepHeader, type StepHeaderProps } from '@/components/steps/StepHeader';

export const NavHeader = (header: StepHeaderProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <StepHeader {...header}>
      <NewAppLogo height={rpx(28)} theme={Platform.OS === 'web' ? 'darkGreen' : 'darkDefault'} />
    </StepHeader>
  );
};

import { useState } from 'react';
import { OnboardingStateManager } from '@/appComponents/onboarding/OnboardingStateManager';
import { AsyncButton } from '@/components/buttons/AsyncButton';
import { fitCode } from '@/components/forms/fitCode';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import type { StepParams } from '@/flows/onboarding/auth/AuthParamList';
import { StepPage } from '@/flows/onboarding/StepPage';
import { withSkipButton } from '@/flows/onboarding/stepHeader';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { cloud } from '@/services/cloud';
import { InvitationTile } from './InvitationTile';
import { UnderlineTextInput } from './UnderlineTextInput';

const CODE_LENGTH = 6;

export const InviteCodeScreenContent = ({ onComplete }: StepParams) => {
  const { rpx } = useResponsiveContext();
  const [code, setCode] = useState('');
  const enter = async () => {
    await cloud.functions.httpsCallable('referral-create')({ passcode: code });
    OnboardingStateManager.shared.inviteCodeEntered(code);
    onComplete?.();
  };
  return (
    <StepPage footer={<AsyncButton title="Enter" disabled={code.length !== CODE_LENGTH} onPress={enter} />}>
      <InvitationTile />
      <Typography.H2 role="heading" align="center" mt={rpx(20)}>
        Enter Your Invite Code
      </Typography.H2>
      <UnderlineTextInput
        placeholder="Invite code"
        value={code}
        onChangeText={(text) => setCode(fitCode(text, CODE_LENGTH).toUpperCase())}
        autoCapitalize="characters"
        autoCorrect={false}
        style={{ marginVertical: rpx(24), textAlign: 'center' }}
      />
      <Typography.Body align="center" color={Colors.Gray2}>
        If you have received a code from a store or seller, please enter this above. Otherwise, please tap to
        skip.
      </Typography.Body>
    </StepPage>
  );
};

const InviteCodePage = ({ onComplete }: StepParams) => {
  usePageViewTracking((events) => events.oldVersionEnterInviteCodePageViewed());
  return <InviteCodeScreenContent onComplete={onComplete} />;
};

export default wrapNavigatorScreen(InviteCodePage, withSkipButton());

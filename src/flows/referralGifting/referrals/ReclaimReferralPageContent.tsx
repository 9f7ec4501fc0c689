import { useRef, useState } from 'react';
import { View } from 'react-native';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Button } from '@/components/buttons/Button';
import { Input } from '@/components/forms/Input';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { FlexModalWrapper } from '@/components/modals/FlexModalWrapper';
import type { ModalWrapperHandle } from '@/components/modals/ModalWrapperProps';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { cloud } from '@/services/cloud';
import { errorMessage } from '@/services/errors/errorMessage';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { isDoneAlready } from '@/services/rest/isDoneAlready';
import { ModalHeader } from './ModalHeader';

/** Lets a new user say who has invited them, with a referral link or an invite code. */
const ReclaimReferralPageContent = () => {
  const { rpx } = useResponsiveContext();
  const { referralServiceHelper } = useServiceFactory();
  const modal = useRef<ModalWrapperHandle>(null);
  const [text, setText] = useState('');
  usePageViewTracking((events) => events.userReferralClaimPageViewed());

  const {
    loading,
    error,
    onPromise: claim,
  } = useOnPromise(async () => {
    if (!text) return;
    const isLink = /^https?:/.test(text);
    const code = isLink ? text : text.toUpperCase();
    try {
      if (isLink) await referralServiceHelper.claimReferral(code);
      else await cloud.functions.httpsCallable('referral-create')({ passcode: code });
    } catch (failure) {
      // Only users without an inviter get here, so an earlier attempt has succeeded and its response was lost.
      if (!isDoneAlready(failure)) throw failure;
    }
    AnalyticEvents.default.userSettingsReferralInvitationCodeAddedByUser({ code });
    modal.current?.dismiss();
  });
  return (
    <FlexModalWrapper ref={modal} maxWidth={rpx(340)} minHeight={rpx(201)} dismissible>
      <ModalHeader onClose={() => modal.current?.dismiss()}>Referral Claim</ModalHeader>
      <View style={{ gap: rpx(18), padding: rpx(16), paddingTop: 0 }}>
        <Input
          value={text}
          onChangeText={setText}
          onSubmitEditing={() => !loading && claim()}
          placeholder="Paste referral link or invite code here"
          autoCapitalize="none"
          autoCorrect={false}
          inputStyle={{ fontSize: rpx(13) }}
          errorMsg={error ? errorMessage(error) : undefined}
        />
        <Button
          title="Claim"
          loading={loading}
          onPress={claim}
          style={{ minWidth: rpx(190), alignSelf: 'center' }}
        />
      </View>
    </FlexModalWrapper>
  );
};
export default ReclaimReferralPageContent;

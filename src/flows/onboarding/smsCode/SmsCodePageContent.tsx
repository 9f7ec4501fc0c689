import type { Ref } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { SMSCodeInput } from '@/appComponents/smsCode/SMSCodeInput';
import { TouchableLink } from '@/components/buttons/TouchableLink';
import { ContainerWithErrorTip } from '@/components/forms/ContainerWithErrorTip';
import type { Rpx } from '@/components/layout/ResponsiveContextProvider';
import { Colors } from '@/components/look/Colors';
import { FontFamily } from '@/components/look/FontFamily';
import { Typography } from '@/components/look/Typography';
import { testId } from '@/domain/basics/testId';
import { PageContainer } from '@/flows/onboarding/kit/PageContainer';
import { isE2ETesting } from '@/services/debugFlags/isE2ETesting';
import { kVerifiedSmsCode } from '@/services/signIn/recognisedCode$';

interface SmsCodePageContentProps {
  code: string;
  setCode: (code: string) => void;
  field?: Ref<TextInput>;
  errorMsg?: string;
  autoVerified: boolean;
  onResendCodePress: () => void;
  onBackButtonPress: () => void;
  scaled?: Rpx;
}

export const SmsCodePageContent = ({
  code,
  setCode,
  field,
  errorMsg,
  autoVerified,
  onResendCodePress,
  onBackButtonPress,
  scaled: pageScale,
}: SmsCodePageContentProps) => (
  <PageContainer
    title="We sent you a code"
    hideFooter
    scaled={pageScale}
    onBackButtonPress={onBackButtonPress}
  >
    {(scaled) => (
      <View style={{ marginTop: scaled(56) }}>
        {isE2ETesting() ? (
          <TextInput
            testID={testId('login_sms_input')}
            value={code}
            onChangeText={setCode}
            style={styles.plainField}
          />
        ) : (
          <ContainerWithErrorTip errorMsg={errorMsg} scaled={scaled} style={styles.code}>
            <SMSCodeInput
              ref={field}
              code={autoVerified ? kVerifiedSmsCode : code}
              setCode={setCode}
              keyboardAppearance="dark"
              cellSize={scaled(43)}
              containerStyle={{ marginTop: 0 }}
              cellStyle={{ borderRadius: scaled(4.3), margin: scaled(5) }}
              textStyle={{ fontSize: scaled(24) }}
            />
          </ContainerWithErrorTip>
        )}
        <View style={[styles.resend, { marginTop: scaled(20) }]}>
          <Typography.Text semiBold size={scaled(14)} color="#8c8c8c">
            Didn’t receive a code?{' '}
          </Typography.Text>
          <TouchableLink
            text="Resend now."
            onPress={onResendCodePress}
            textStyle={[styles.resendNow, { fontSize: scaled(14), lineHeight: scaled(21) }]}
          />
        </View>
      </View>
    )}
  </PageContainer>
);

const styles = StyleSheet.create({
  code: { alignSelf: 'center' },
  resend: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  resendNow: { color: Colors.Lime, fontFamily: FontFamily.SemiBold },
  plainField: { color: 'white', fontSize: 24, textAlign: 'center' },
});

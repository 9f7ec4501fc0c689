import { Platform, Text, TouchableOpacity, View } from 'react-native';
import { CaptchaPlace } from '@/appComponents/login/CaptchaPlace';
import { AppIcon } from '@/components/avatars/AppIcon';
import { CheckedFillIcon, UncheckedIcon } from '@/components/icons/checkIcons';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { SellerApplicationPageContainer } from '@/flows/seller-application/frame/SellerApplicationPageContainer';
import { useSellerApplicationStyles } from '@/flows/seller-application/frame/useSellerApplicationStyles';
import { useSellerApplicationContext } from '@/flows/seller-application/SellerApplicationContext';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { PhoneNumberField } from './PhoneNumberField';
import { TextField } from './TextField';
import { useSellerApplicationPage } from './useSellerApplicationPage';
import { useTextField } from './useTextField';

const SmsConsent = () => {
  const { rpx } = useResponsiveContext();
  const { form } = useSellerApplicationContext();
  const checked = form.value.receiveUpdatesViaSMS;
  const toggle = () => {
    form.update.receiveUpdatesViaSMS(!checked);
    AnalyticEvents.default.sellerApplicationAllowSmsSelected({ platform: Platform.OS, checked: !checked });
  };
  return (
    <TouchableOpacity
      accessibilityRole="checkbox"
      aria-checked={checked}
      onPress={toggle}
      style={{ flexDirection: 'row', alignItems: 'flex-start' }}
    >
      {checked ? <CheckedFillIcon size={rpx(18)} /> : <UncheckedIcon size={rpx(18)} fill={Colors.Gray3} />}
      <Typography.Text
        medium
        size={rpx(11)}
        lineHeight={rpx(18)}
        color="#fff"
        style={{ flex: 1, marginLeft: rpx(4) }}
      >
        I agree to receive text/SMS messages using automated means from you for marketing & other purposes.
        Consent not required to proceed. Msg. rates may apply. Reply STOP to stop.
      </Typography.Text>
    </TouchableOpacity>
  );
};

const AccountInfo = () => {
  const { rpx, isMobilePhone } = useResponsiveContext();
  const styles = useSellerApplicationStyles();
  const [captchaId] = useBehaviorSubject(useSellerApplicationContext().reCaptchaContainerId$);
  const firstName = useTextField('firstName');
  const lastName = useTextField('lastName');
  const email = useTextField('email', { disallowWhiteSpace: true, lowercased: true });
  const group = { marginBottom: rpx(21) };
  useSellerApplicationPage();
  return (
    <SellerApplicationPageContainer step="accountInfo">
      <View style={{ alignItems: 'center', marginTop: rpx(10), marginBottom: rpx(15) }}>
        <AppIcon size={rpx(isMobilePhone ? 64 : 81)} />
        <Typography.Text black align="center" size={rpx(14)} lineHeight={rpx(44)} color="#fff">
          Create A Seller Account For Free!
        </Typography.Text>
      </View>
      <View style={group}>
        <Text style={styles.fieldLabel}>First Name: </Text>
        <TextField
          {...firstName}
          placeholder="First Name"
          autoComplete="given-name"
          textContentType="givenName"
          style={styles.field}
        />
      </View>
      <View style={group}>
        <Text style={styles.fieldLabel}>Last Name: </Text>
        <TextField
          {...lastName}
          placeholder="Last Name"
          autoComplete="family-name"
          textContentType="familyName"
          style={styles.field}
        />
      </View>
      <View style={group}>
        <Text style={styles.fieldLabel}>Email: </Text>
        <TextField
          {...email}
          placeholder="Email Address"
          keyboardType={Platform.OS === 'ios' ? 'ascii-capable' : 'email-address'}
          autoCapitalize="none"
          autoComplete="email"
          textContentType="emailAddress"
          style={styles.field}
        />
      </View>
      <View style={group}>
        <Text style={styles.fieldLabel}>Phone Number: </Text>
        <PhoneNumberField style={styles.field} />
      </View>
      <CaptchaPlace key={captchaId} id={captchaId} />
      <SmsConsent />
    </SellerApplicationPageContainer>
  );
};

export const SellerApplicationAccountInfoPage = wrapNavigatorScreen(AccountInfo, { headerShown: false });

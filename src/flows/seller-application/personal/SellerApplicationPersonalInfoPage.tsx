import { TouchableOpacity } from 'react-native';
import { addressHints } from '@/appComponents/addresses/addressHints';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { formatUSState } from '@/domain/address/usStates';
import { makeId } from '@/domain/basics/makeId';
import { TextField } from '@/flows/seller-application/account/TextField';
import { useSellerApplicationPage } from '@/flows/seller-application/account/useSellerApplicationPage';
import { useTextField } from '@/flows/seller-application/account/useTextField';
import { kSocialMediaOptions } from '@/flows/seller-application/form/socialNetworks';
import { SellerApplicationPageContainer } from '@/flows/seller-application/frame/SellerApplicationPageContainer';
import { useSellerApplicationStyles } from '@/flows/seller-application/frame/useSellerApplicationStyles';
import { useSellerApplicationContext } from '@/flows/seller-application/SellerApplicationContext';
import { useSellerApplicationNavigation } from '@/flows/seller-application/useSellerApplicationNavigation';
import { config } from '@/services/environment';
import { SelectField } from './SelectField';
import { SocialMediaField } from './SocialMediaField';

const sampleAddress = {
  addressLine1: '233 S Wacker Dr',
  addressLine2: '',
  city: 'Chicago',
  state: 'IL',
  zipCode: '60606',
};

const PersonalInfo = () => {
  const { rpx } = useResponsiveContext();
  const styles = useSellerApplicationStyles();
  const { form, headerVisible$ } = useSellerApplicationContext();
  const navigation = useSellerApplicationNavigation();
  const addressLine1 = useTextField('addressLine1');
  const addressLine2 = useTextField('addressLine2');
  const city = useTextField('city');
  const zipCode = useTextField('zipCode', { disallowWhiteSpace: true });
  const { socials, state } = form.value;
  useSellerApplicationPage();

  const selectState = () => {
    navigation.push('_selectState', { state, onSelectState: form.update.state });
    headerVisible$.next(false);
  };
  return (
    <SellerApplicationPageContainer step="personalInfo">
      <Typography.Text bold align="center" size={rpx(16)} lineHeight={rpx(24)} color="#fff" mb={rpx(20)}>
        Tell us a little about yourself so that we can get your Seller account ready!
      </Typography.Text>
      <Typography.Text style={styles.fieldLabel}>
        What's Your Address?
        {!config.isProd && (
          <Typography.Text
            role="button"
            regular
            size={rpx(11)}
            color="#ccc"
            decorationLine="underline"
            onPress={() => form.updateAll((values) => ({ ...values, ...sampleAddress }))}
          >
            {' '}
            (use fake address)
          </Typography.Text>
        )}
      </Typography.Text>
      <TextField
        {...addressLine1}
        {...addressHints.line1}
        placeholder="Address Line 1"
        style={styles.field}
      />
      <TextField
        {...addressLine2}
        {...addressHints.line2}
        placeholder="Address Line 2"
        style={styles.field}
      />
      <TextField {...city} {...addressHints.city} placeholder="City" style={styles.field} />
      <SelectField
        label="State"
        text={state && formatUSState(state, false)}
        placeholder="State"
        invalid={form.valid.state.type === 'invalid'}
        onPress={selectState}
        style={styles.field}
      />
      <TextField
        {...zipCode}
        placeholder="Zip Code"
        textContentType="postalCode"
        autoComplete="postal-code"
        style={styles.field}
      />
      <Typography.Text style={[styles.fieldLabel, { marginTop: rpx(24) }]}>
        Social Handles?{' '}
        <Typography.Text regular size={rpx(11)} color={Colors.Lime}>
          (Instagram handle is required)
        </Typography.Text>
      </Typography.Text>
      {socials.map((entry, index) => (
        <SocialMediaField key={entry.id} value={entry} canRemove={index > 0} />
      ))}
      {socials.length < kSocialMediaOptions.length && (
        <TouchableOpacity
          accessibilityRole="button"
          onPress={() => form.update.socials([...socials, { id: makeId() }])}
          style={{
            alignSelf: 'center',
            marginTop: rpx(16),
            paddingHorizontal: rpx(16),
            paddingVertical: rpx(8),
            borderWidth: 1,
            borderRadius: rpx(20),
            borderColor: '#CCFF00',
          }}
        >
          <Typography.Text semiBold size={rpx(12)} lineHeight={rpx(18)} color="#CCFF00">
            + Add another social handle
          </Typography.Text>
        </TouchableOpacity>
      )}
    </SellerApplicationPageContainer>
  );
};

export const SellerApplicationPersonalInfoPage = wrapNavigatorScreen(PersonalInfo, { headerShown: false });

import { ActivityIndicator, Platform, StyleSheet, TextInput, View } from 'react-native';
import { bareField } from '@/components/forms/bareField';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { FontFamily } from '@/components/look/FontFamily';
import { Typography } from '@/components/look/Typography';
import { useSellerApplicationContext } from '@/flows/seller-application/SellerApplicationContext';
import { config } from '@/services/environment';
import { useErrorState } from '@/services/observables/useErrorState';
import { useSellerCodeAvailability } from './useSellerCodeAvailability';

const CheckCircleIcon = drawIcon({
  grid: [16, 16],
  size: [16, 16],
  fill: Colors.Lime,
  shapes: (color) => (
    <LinePath d="M8 1.5a6.5 6.5 0 1 0 0 13 6.5 6.5 0 0 0 0-13ZM5.2 8.2l2 2 3.6-4" color={color} width={1.4} />
  ),
});

const storeDomain = config.url.replace(/^https?:\/\//, '').replace(/\/$/, '');

const useSellerCodeTextInput = () => {
  const { form } = useSellerApplicationContext();
  const { lastAvailableName } = useSellerCodeAvailability(form);
  const value = form.value.sellerCode;
  const result = form.valid.sellerCode;
  const { errorMsg: shownMsg, ...focus } = useErrorState(
    value,
    result.type === 'invalid' ? result.msg : undefined,
    { allowErrorInFocusedState: true, allowErrorOnlyIfDirty: true },
  );
  return {
    ...focus,
    value,
    isLoading: !!form.loadingState.sellerCode,
    isValid: result.type === 'valid' && value !== '' && value === lastAvailableName,
    errorMsg: form.customErrors.sellerCode ?? shownMsg,
    onChange: (text: string) => form.update.sellerCode(text.toLowerCase()),
  };
};

/** Field for the last part of the store's URL. */
export const SellerCodeInput = () => {
  const { rpx } = useResponsiveContext();
  const { value, isLoading, isValid, errorMsg, onChange, onFocus, onBlur } = useSellerCodeTextInput();
  const error = isLoading ? undefined : errorMsg;
  const usualBorder = error ? Colors.Red : Colors.Gray2;
  const code = value.trim();
  return (
    <View style={{ marginTop: rpx(8) }}>
      <View
        style={[
          styles.box,
          {
            height: rpx(44),
            borderRadius: rpx(8),
            paddingHorizontal: rpx(14),
            borderColor: isValid ? Colors.Lime : usualBorder,
          },
        ]}
      >
        <TextInput
          aria-label="Store URL"
          value={value}
          onChangeText={onChange}
          onFocus={onFocus}
          onBlur={onBlur}
          returnKeyType="done"
          autoCapitalize="none"
          autoCorrect={false}
          keyboardAppearance="dark"
          keyboardType={Platform.OS === 'ios' ? 'ascii-capable' : undefined}
          selectionColor={Colors.Lime}
          style={[bareField, styles.text, { fontSize: rpx(14) }]}
        />
        {isLoading && (
          <>
            <ActivityIndicator size="small" color="#8c8c8c" />
            <Typography.Text size={rpx(12)} color="#8c8c8c" ml={rpx(6)}>
              Checking...{' '}
            </Typography.Text>
          </>
        )}
        {!isLoading && isValid && (
          <>
            <CheckCircleIcon size={rpx(13)} />
            <Typography.Text size={rpx(12)} color={Colors.Lime} ml={rpx(4)}>
              It's yours!
            </Typography.Text>
          </>
        )}
      </View>
      {error ? (
        <Typography.Text numberOfLines={1} size={rpx(12)} color={Colors.Red} mt={rpx(6)}>
          {error}
        </Typography.Text>
      ) : (
        <Typography.Text italic numberOfLines={1} size={rpx(12)} color="#fff" mt={rpx(6)}>
          {`${storeDomain}/`}
          <Typography.Text color={code ? '#fff' : '#ffffff80'}>
            {code || '<your-seller-code>'}
          </Typography.Text>
        </Typography.Text>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', borderWidth: 1, backgroundColor: '#262626' },
  text: {
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    padding: 0,
    color: '#fff',
    fontFamily: FontFamily.SemiBold,
  },
});

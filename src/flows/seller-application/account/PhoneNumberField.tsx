import type { StyleProp, ViewStyle } from 'react-native';
import PhoneNumberInput from '@/components/forms/PhoneNumberInput';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { FontFamily } from '@/components/look/FontFamily';
import { useSellerApplicationContext } from '@/flows/seller-application/SellerApplicationContext';
import { FieldContainer } from './FieldContainer';
import { useTextField } from './useTextField';

export const PhoneNumberField = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { rpx } = useResponsiveContext();
  const { form } = useSellerApplicationContext();
  const { value, status, onFocus, onBlur, onChangeText } = useTextField('mobile');
  const box = {
    keyboardAppearance: 'dark',
    inputStyle: {
      color: '#fff',
      fontFamily: FontFamily.SemiBold,
      fontSize: rpx(14),
      textAlign: 'left',
    },
  } as const;
  return (
    <FieldContainer invalid={status === 'invalid'} style={style}>
      <PhoneNumberInput
        style={{ height: rpx(42), paddingHorizontal: rpx(14) }}
        prefix={{
          ...box,
          value: form.value.countryCode,
          onChange: form.update.countryCode,
          containerStyle: { width: rpx(44), borderBottomWidth: 0 },
        }}
        phone={{
          ...box,
          value,
          onChange: onChangeText,
          onFocus,
          onBlur,
          autoFocus: false,
          placeholderTextColor: 'rgba(142, 142, 142, 0.7)',
          containerStyle: { marginLeft: 0, borderBottomWidth: 0 },
        }}
      />
    </FieldContainer>
  );
};

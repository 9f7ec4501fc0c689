import { View } from 'react-native';
import { Input } from '@/components/forms/Input';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import {
  normalizedNumberStringRepresentation,
  numberValueFromStringRepresentation,
} from '@/flows/catalog/fields/numberTexts';
import { useNumberText } from '@/flows/catalog/fields/useNumberText';

interface InputNumberProps {
  title?: string;
  /** Accessible name, for a field without a visible title. */
  label?: string;
  placeholder?: string;
  suffix?: string;
  value?: number;
  update: (value: number | undefined) => void;
  errorMsg?: string;
  numberType?: 'float' | 'integer';
}

export const InputNumber = ({
  title,
  label = title,
  placeholder,
  suffix,
  value,
  update,
  errorMsg,
  numberType = 'float',
}: InputNumberProps) => {
  const { rpx } = useResponsiveContext();
  const { tidy, ...text } = useNumberText({
    value,
    onChange: update,
    normalize: normalizedNumberStringRepresentation,
    read: (typed) => {
      const number = numberValueFromStringRepresentation(typed);
      return number && numberType === 'integer' ? Math.trunc(number) : number;
    },
    write: String,
  });
  return (
    <View style={{ flex: 1, gap: rpx(4) }}>
      {title && <Typography.Label color={Colors.Gray2}>{title}</Typography.Label>}
      <View style={{ flexDirection: 'row', gap: rpx(8) }}>
        <Input
          {...text}
          aria-label={label}
          placeholder={placeholder}
          errorMsg={errorMsg}
          inputMode={numberType === 'float' ? 'decimal' : 'numeric'}
          onBlur={tidy}
          style={{ flex: 1 }}
        />
        {suffix && (
          <Typography.Text color={Colors.Gray2} lineHeight={rpx(44)}>
            {suffix}
          </Typography.Text>
        )}
      </View>
    </View>
  );
};

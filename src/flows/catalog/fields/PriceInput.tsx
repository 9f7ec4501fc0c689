import { Input, type InputProps } from '@/components/forms/Input';
import { normalizedPriceStringRepresentation, priceValueFromStringRepresentation } from './numberTexts';
import { useNumberText } from './useNumberText';

interface PriceInputProps extends Omit<InputProps, 'value' | 'onChangeText'> {
  value?: number | null;
  onChangeText?: (value: number | undefined) => void;
}

const write = (price: number) => `$${price}`;

export const PriceInput = ({ value, onChangeText, onBlur, ...input }: PriceInputProps) => {
  const { tidy, ...text } = useNumberText({
    value,
    onChange: onChangeText,
    normalize: normalizedPriceStringRepresentation,
    read: priceValueFromStringRepresentation,
    write,
  });
  return (
    <Input
      inputMode="decimal"
      {...input}
      {...text}
      onBlur={(event) => {
        tidy();
        onBlur?.(event);
      }}
    />
  );
};

import { useTheme } from '@/components/look/useTheme';
import { Button, type ButtonProps } from './Button';

/** The secondary button on a white page. */
export const OutlinedButton = ({ style, textStyle, ...button }: ButtonProps) => {
  const { primaryDarkColor } = useTheme().colors;
  return (
    <Button
      {...button}
      backgroundColor="white"
      style={[{ borderWidth: 1.5, borderColor: primaryDarkColor }, style]}
      textStyle={[{ color: primaryDarkColor }, textStyle]}
    />
  );
};

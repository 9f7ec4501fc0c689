import { Children, type ComponentType } from 'react';
import type { TouchableOpacityProps } from 'react-native';
import { ButtonText } from './ButtonText';
import type { ButtonVariantProps } from './ButtonVariant';
import { useDefaultButtonVariant } from './DefaultButtonVariantProvider';

/** Whatever the variant does not know itself is for the touchable in it. */
export interface VariantButtonProps
  extends ButtonVariantProps,
    Omit<TouchableOpacityProps, keyof ButtonVariantProps> {
  Variant?: ComponentType<ButtonVariantProps>;
}

const VariantButtonFrame = ({ Variant, onPress, children, ...rest }: VariantButtonProps) => {
  const DefaultVariant = useDefaultButtonVariant();
  const Frame = Variant ?? DefaultVariant;
  return (
    <Frame {...rest} onPress={onPress && (() => onPress())}>
      {Children.map(children, (child) =>
        typeof child === 'string' || typeof child === 'number' ? <ButtonText>{child}</ButtonText> : child,
      )}
    </Frame>
  );
};

/** A button whose whole look is a component of its own; its texts take the look that the variant gives them. */
export const VariantButton = Object.assign(VariantButtonFrame, { Text: ButtonText });

import { Children, type ComponentType } from 'react';
import type { TouchableOpacityProps } from 'react-native';
import { ButtonText } from './ButtonText';
import type { ButtonVariantProps } from './ButtonVariant';
import { useDefaultButtonVariant } from './DefaultButtonVariantProvider';

/** All other properties are for the `TouchableOpacity` inside the variant. */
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

/** A button whose look is a separate component, `Variant`, which also styles the texts inside. */
export const VariantButton = Object.assign(VariantButtonFrame, { Text: ButtonText });

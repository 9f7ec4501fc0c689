import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { ContainerWithErrorTip } from '@/components/forms/ContainerWithErrorTip';
import { TextControl, type TextControlProps } from '@/components/forms/TextControl';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { FieldContainer } from './FieldContainer';

interface TextFieldProps extends Omit<TextControlProps, 'style' | 'inputStyle'> {
  errorMsg?: string;
  style?: StyleProp<ViewStyle>;
  textInputStyle?: StyleProp<TextStyle>;
  /** Shown inside the border, on top of the end of the field. */
  children?: ReactNode;
}

export const TextField = ({ errorMsg, style, textInputStyle, children, ...field }: TextFieldProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <ContainerWithErrorTip errorMsg={errorMsg} scaled={rpx} style={style}>
      <FieldContainer invalid={field.status === 'invalid'}>
        <TextControl
          scaled={rpx}
          backgroundColor="transparent"
          borderColor="transparent"
          placeholderTextColor="rgba(142, 142, 142, 0.7)"
          showValidStatus={false}
          {...field}
          inputStyle={textInputStyle}
        />
        {children}
      </FieldContainer>
    </ContainerWithErrorTip>
  );
};

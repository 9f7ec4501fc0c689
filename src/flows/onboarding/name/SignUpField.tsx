import { ContainerWithErrorTip } from '@/components/forms/ContainerWithErrorTip';
import { TextControl, type TextControlProps } from '@/components/forms/TextControl';
import type { Rpx } from '@/components/layout/ResponsiveContextProvider';

interface SignUpFieldProps extends TextControlProps {
  scaled: Rpx;
  /** Shown above the field. */
  errorMsg?: string | string[];
}

export const SignUpField = ({ scaled, errorMsg, style, ...control }: SignUpFieldProps) => (
  <ContainerWithErrorTip
    errorMsg={errorMsg}
    scaled={scaled}
    style={[{ marginTop: scaled(20), marginHorizontal: scaled(20) }, style]}
  >
    <TextControl scaled={scaled} keyboardType="ascii-capable" {...control} />
  </ContainerWithErrorTip>
);

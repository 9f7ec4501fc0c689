import type { ComponentProps } from 'react';
import { TinyButton } from '@/components/buttons/TinyButton';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useTheme } from '@/components/look/useTheme';

/** The small button in an order's rows. While `loading` it ignores presses. */
export const ActionButton = ({ style, onPress, ...button }: ComponentProps<typeof TinyButton>) => {
  const { rpx } = useResponsiveContext();
  const { primaryDarkColor } = useTheme().colors;
  return (
    <TinyButton
      backgroundColor={primaryDarkColor}
      {...button}
      onPress={() => !button.loading && onPress?.()}
      buttonProps={{ 'aria-busy': button.loading }}
      style={[{ minHeight: rpx(28), borderRadius: rpx(14), paddingHorizontal: rpx(15) }, style]}
    />
  );
};

import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { GiftBoxIcon } from '@/components/icons/GiftBoxIcon';
import { Colors } from '@/components/look/Colors';
import { gradientFill } from '@/components/look/gradientFill';

const Disc = gradientFill(Colors.Purple, Colors.Magenta);

const CircleContainer = ({
  size,
  style,
  children,
}: PropsWithChildren<{ size: number; style?: StyleProp<ViewStyle> }>) => (
  <Disc
    style={[
      { width: size, height: size, borderRadius: size / 2, alignItems: 'center', justifyContent: 'center' },
      style,
    ]}
  >
    {children}
  </Disc>
);

export const CircleReferralGiftIcon = ({ size = 56 }: { size?: number }) => (
  <CircleContainer size={size}>
    <GiftBoxIcon size={(size * 15) / 28} fill={Colors.White} />
  </CircleContainer>
);

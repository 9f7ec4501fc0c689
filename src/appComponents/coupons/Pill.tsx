import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { useTheme } from '@/components/look/useTheme';
import { PillContainer } from './PillContainer';

interface PillProps {
  Icon?: ComponentType<{ width: number; height: number }>;
  text?: string;
  selected?: boolean;
  style?: StyleProp<ViewStyle>;
}

const CheckedMask = () => {
  const { rpx } = useResponsiveContext();
  const { primaryDarkColor } = useTheme().colors;
  return (
    <Center
      style={{
        position: 'absolute',
        width: rpx(28),
        height: rpx(28),
        borderRadius: rpx(14),
        backgroundColor: `${primaryDarkColor}CC`,
      }}
    >
      <Svg width={rpx(18)} height={rpx(18)} viewBox="0 0 18 18" fill="none">
        <Path
          d="M4 9.5l3.5 3.5L14 6"
          stroke="#fff"
          strokeWidth={2}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </Center>
  );
};

const CancelButton = () => {
  const { rpx } = useResponsiveContext();
  return (
    <Svg width={rpx(24)} height={rpx(24)} viewBox="0 0 24 24" fill="none">
      <Circle cx={12} cy={12} r={8} fill="#BFBFBF" />
      <Path d="M9.5 9.5l5 5M14.5 9.5l-5 5" stroke="#fff" strokeWidth={1.5} strokeLinecap="round" />
    </Svg>
  );
};

/** Looks like a small button, but the parent handles the presses. */
export const Pill = ({ Icon, text, selected = false, style }: PillProps) => {
  const { rpx } = useResponsiveContext();
  const { primaryDarkColor } = useTheme().colors;
  return (
    <PillContainer
      withoutBorder={selected}
      style={[
        { minHeight: rpx(36), borderRadius: rpx(22) },
        selected && { borderWidth: 1, borderColor: primaryDarkColor, backgroundColor: '#F2F5FD' },
        style,
      ]}
    >
      {Icon && (
        <Center>
          <Icon width={rpx(28)} height={rpx(28)} />
          {selected && <CheckedMask />}
        </Center>
      )}
      {!!text && (
        <Typography.Text
          semiBold
          size={rpx(12)}
          lineHeight={rpx(16)}
          numberOfLines={1}
          marginHorizontal={5}
          style={{ maxWidth: rpx(250) }}
        >
          {text}
        </Typography.Text>
      )}
      {selected && <CancelButton />}
    </PillContainer>
  );
};

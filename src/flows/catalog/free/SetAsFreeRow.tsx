import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import { HStack } from '@/components/layout/HStack';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { SwitchControl } from '@/components/switches/SwitchControl';
import { InfoIcon } from '@/flows/catalog/fields/icons';

const title = 'Free Item ($0.00)';

interface SetAsFreeRowProps {
  isFree: boolean;
  onChange: (isFree: boolean) => void;
  onMoreInfoPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export const SetAsFreeRow = ({ isFree, onChange, onMoreInfoPress, style }: SetAsFreeRowProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <HStack style={style}>
      <HStack style={{ gap: rpx(6) }}>
        <Typography.Text semiBold size={rpx(14)} lineHeight={rpx(18)} color={Colors.Black}>
          {title}
        </Typography.Text>
        <TouchableOpacity
          accessibilityRole="button"
          aria-label="About free items"
          hitSlop={8}
          onPress={onMoreInfoPress}
        >
          <InfoIcon size={rpx(16)} />
        </TouchableOpacity>
      </HStack>
      <SwitchControl
        aria-label={title}
        rounded
        size="small"
        theme="primary"
        on={isFree}
        onChange={onChange}
      />
    </HStack>
  );
};

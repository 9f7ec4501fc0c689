import { isValidElement, type ReactElement } from 'react';
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import { Typography } from '@/components/look/Typography';

export interface ProfileStatProps {
  title: string;
  detail?: string | number | ReactElement;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

export const ProfileStat = ({ title, detail = '0', style, onPress }: ProfileStatProps) => (
  <TouchableOpacity
    accessibilityRole={onPress && 'button'}
    disabled={!onPress}
    onPress={onPress}
    style={[{ alignItems: 'center' }, style]}
  >
    {isValidElement(detail) ? detail : <Typography.Title level={4} bold>{`${detail}`}</Typography.Title>}
    <Typography.Label numberOfLines={1} opacity={0.7}>
      {title}
    </Typography.Label>
  </TouchableOpacity>
);

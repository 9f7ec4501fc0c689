import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View } from 'react-native';
import { HStack } from '@/components/layout/HStack';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { UnitModalPicker, type UnitModalPickerProps } from './UnitModalPicker';

interface PackageRowProps extends UnitModalPickerProps {
  title: string;
  titleStyle?: StyleProp<TextStyle>;
  children: ReactNode;
}

/** A measure of the package: its unit beside the title, its numbers in a line below. */
export const PackageRow = ({ title, titleStyle, children, ...unit }: PackageRowProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={{ gap: rpx(8) }}>
      <HStack>
        <Typography.Text semiBold size={rpx(14)} lineHeight={rpx(18)} style={titleStyle}>
          {title}
        </Typography.Text>
        <UnitModalPicker {...unit} />
      </HStack>
      <View style={{ flexDirection: 'row', gap: rpx(8) }}>{children}</View>
    </View>
  );
};

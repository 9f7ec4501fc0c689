import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

interface EmptyPlaceholderProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Shown centred where a list, a section or a page has no content. Children replace the default text. */
export const EmptyPlaceholder = ({ style, children }: EmptyPlaceholderProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <Center style={[{ paddingVertical: rpx(15) }, style]}>
      {children ?? (
        <Typography.Paragraph color={Colors.Gray3}>There's nothing here right now</Typography.Paragraph>
      )}
    </Center>
  );
};

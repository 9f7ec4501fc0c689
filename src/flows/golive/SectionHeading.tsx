import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

interface SectionHeadingProps {
  title: string;
  /** Shown after the title, smaller and in grey. */
  note?: ReactNode;
  style?: StyleProp<TextStyle>;
}

/** Heads a section of the forms that prepare a show. */
export const SectionHeading = ({ title, note, style }: SectionHeadingProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <Typography.SectionHeader role="heading" mt={rpx(20)} mb={rpx(10)} style={style}>
      {title}
      {note && (
        <Typography.Text regular size={rpx(14)} color={Colors.Gray7}>
          {' '}
          {note}
        </Typography.Text>
      )}
    </Typography.SectionHeader>
  );
};

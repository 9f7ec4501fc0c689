import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

/** A page's centred title, and a message below it. */
export const PageTexts = ({ title, message }: { title?: string; message?: string }) => {
  const { rpx } = useResponsiveContext();
  return (
    <>
      {title && (
        <Typography.Title level={1} role="heading" align="center" mt={rpx(24)}>
          {title}
        </Typography.Title>
      )}
      {message && (
        <Typography.Text align="center" color={Colors.Gray5} mt={rpx(12)}>
          {message}
        </Typography.Text>
      )}
    </>
  );
};

import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { errorMessage } from '@/services/errors/errorMessage';

/** Why a checkout shows no amounts. */
export const FeesFailure = ({ error }: { error: unknown }) => {
  const { rpx } = useResponsiveContext();
  const reason = errorMessage(error).replace(/\.$/, '');
  return (
    <Typography.Text size={rpx(12)} lineHeight={rpx(17)} align="center" color={Colors.Red}>
      {`Sorry, an error occurred while fetching order fees: ${reason}. Please try again later.`}
    </Typography.Text>
  );
};

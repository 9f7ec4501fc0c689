import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { LiveStreamAuction } from '@/domain/auction/LiveStreamAuction';
import { auctionStatusWords, type StatusTone } from '@/domain/auction/manageAction';

const colors: Record<StatusTone, string> = {
  plain: Colors.Gray7,
  waiting: Colors.Orange,
  good: Colors.Green,
  bad: Colors.Red,
};

/** The auction's status in coloured words. */
export const StatusText = ({ auction }: { auction: LiveStreamAuction }) => {
  const { rpx } = useResponsiveContext();
  return (
    <Typography.Text semiBold size={rpx(10)} lineHeight={rpx(14)}>
      {auctionStatusWords(auction).map(({ text, tone }) => (
        <Typography.Text key={text} semiBold size={rpx(10)} color={colors[tone]}>
          {text}
        </Typography.Text>
      ))}
    </Typography.Text>
  );
};

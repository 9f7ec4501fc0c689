import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

const LINK = 'Become a Seller';

interface TextWithSellerLinkProps {
  text: string;
  /** Without it, "Become a Seller" is plain text. */
  onLinkPress?: () => void;
}

/** Turns each "Become a Seller" in the text into a link. */
export const TextWithSellerLink = ({ text, onLinkPress }: TextWithSellerLinkProps) => {
  const { rpx } = useResponsiveContext();
  const [before, ...others] = onLinkPress ? text.split(LINK) : [text];
  return (
    <Typography.Text medium align="center" size={rpx(12)} lineHeight={rpx(18)} color={Colors.Gray2}>
      {before}
      {others.map((after) => [
        <Typography.Text
          key={after}
          accessibilityRole="link"
          color={Colors.Purple}
          decorationLine="underline"
          onPress={onLinkPress}
        >
          {LINK}
        </Typography.Text>,
        after,
      ])}
    </Typography.Text>
  );
};

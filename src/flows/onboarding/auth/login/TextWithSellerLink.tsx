import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

const LINK = 'Become a Seller';

interface TextWithSellerLinkProps {
  text: string;
  /** Without it the words are as plain as the others. */
  onLinkPress?: () => void;
}

/** Whoever would rather sell finds the way there wherever the text says so. */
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

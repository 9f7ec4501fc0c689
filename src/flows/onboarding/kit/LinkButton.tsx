import { TouchableLink, type TouchableLinkProps } from '@/components/buttons/TouchableLink';
import type { Rpx } from '@/components/layout/ResponsiveContextProvider';

interface LinkButtonProps
  extends Pick<TouchableLinkProps, 'text' | 'url' | 'style' | 'textStyle' | 'onPress'> {
  scaled: Rpx;
}

/** A link within a page's small print. */
export const LinkButton = ({ scaled, textStyle, ...link }: LinkButtonProps) => (
  <TouchableLink
    {...link}
    textDecorationLine="underline"
    textStyle={[{ fontSize: scaled(12), lineHeight: scaled(18) }, textStyle]}
  />
);

import type { StyleProp, TextStyle } from 'react-native';
import { Typography } from '@/components/look/Typography';
import { isActiveSeller } from '@/domain/profile/isActiveSeller';
import type { Profile } from '@/domain/profile/Profile';

interface SellerBadgeProps {
  profile: Profile;
  /** Starts with a space, to separate the badge from the name before it. */
  leadingSpace?: boolean;
  text?: string;
  style?: StyleProp<TextStyle>;
}

/** The label "SELLER" after the name of an active seller. Renders nothing for other users. */
export const SellerBadge = ({ profile, leadingSpace, text = 'SELLER', style }: SellerBadgeProps) =>
  isActiveSeller(profile) && (
    <Typography.Text regular size={10} style={style}>
      {leadingSpace && ' '}
      {text}
    </Typography.Text>
  );

import type { StyleProp, TextStyle } from 'react-native';
import { Typography } from '@/components/look/Typography';
import { isActiveSeller } from '@/domain/profile/isActiveSeller';
import type { Profile } from '@/domain/profile/Profile';

interface SellerBadgeProps {
  profile: Profile;
  /** Keeps a blank between it and the name before it. */
  leadingSpace?: boolean;
  text?: string;
  style?: StyleProp<TextStyle>;
}

/** Marks a seller who is selling, next to their name. */
export const SellerBadge = ({ profile, leadingSpace, text = 'SELLER', style }: SellerBadgeProps) =>
  isActiveSeller(profile) && (
    <Typography.Text regular size={10} style={style}>
      {leadingSpace && ' '}
      {text}
    </Typography.Text>
  );

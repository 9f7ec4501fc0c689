import type { StyleProp, TextStyle } from 'react-native';
import type { Rpx } from '@/components/layout/ResponsiveContextProvider';
import { Typography } from '@/components/look/Typography';

interface InfoTipProps {
  /** May contain line breaks. */
  msg: string;
  scaled: Rpx;
  style?: StyleProp<TextStyle>;
}

/** The grey hint on a sign-up page. */
export const InfoTip = ({ msg, scaled, style }: InfoTipProps) => (
  <Typography.Text
    semiBold
    align="center"
    color="#8c8c8c"
    size={scaled(16)}
    lineHeight={scaled(20)}
    mt={scaled(20)}
    mb={scaled(25)}
    marginHorizontal={scaled(20)}
    style={style}
  >
    {msg}
  </Typography.Text>
);

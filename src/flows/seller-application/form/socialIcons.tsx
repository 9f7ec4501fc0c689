import { Circle, Path, Rect } from 'react-native-svg';
import { InstagramIcon, TwitterIcon } from '@/appComponents/sharing/shareChannelIcons';
import { drawIcon } from '@/components/icons/drawIcon';
import { FacebookIcon } from '@/components/icons/facebookIcons';
import { LinePath } from '@/components/icons/LinePath';
import type { SocialNetwork } from './socialNetworks';

const size: [number, number] = [24, 24];
const glyph = { grid: size, size, fill: '#fff' };

const TikTokIcon = drawIcon({
  ...glyph,
  shapes: (color) => (
    <LinePath d="M13.5 4v11.2a3.9 3.9 0 1 1-3.9-3.9M13.5 4c.3 3 2.2 4.9 5.2 5.2" color={color} width={2.6} />
  ),
});

const YoutubeIcon = drawIcon({
  ...glyph,
  shapes: (color) => (
    <>
      <Rect x={2.9} y={5.5} width={18.2} height={13} rx={4} stroke={color} strokeWidth={1.8} />
      <Path d="M10.2 9.2v5.6l4.7-2.8Z" fill={color} />
    </>
  ),
});

const Lemon8Icon = drawIcon({
  ...glyph,
  shapes: (color) => (
    <>
      <Circle cx={12} cy={12} r={9} fill={color} />
      <Circle cx={12} cy={9.2} r={2.2} stroke="#262626" strokeWidth={1.8} />
      <Circle cx={12} cy={14.5} r={2.9} stroke="#262626" strokeWidth={1.8} />
    </>
  ),
});

const SnapchatIcon = drawIcon({
  ...glyph,
  shapes: (color) => (
    <Path
      d="M12 3.5c3 0 4.7 2.2 4.7 5v2.2l1.8-.5c.5 1-.6 1.6-1.7 2 .6 1.8 1.9 3 3.7 3.5-.3 1-1.4 1.2-2.6 1.4-.3.9-.7 1.1-1.7.9-1.6-.2-2.3 1.5-4.2 1.5s-2.6-1.7-4.2-1.5c-1 .2-1.4 0-1.7-.9-1.2-.2-2.3-.4-2.6-1.4 1.8-.5 3.1-1.7 3.7-3.5-1.1-.4-2.2-1-1.7-2l1.8.5V8.5c0-2.8 1.7-5 4.7-5Z"
      fill={color}
    />
  ),
});

export const kSocialIcons = {
  instagramUrl: InstagramIcon,
  tiktokUrl: TikTokIcon,
  youtubeUrl: YoutubeIcon,
  facebookUrl: FacebookIcon,
  lemon8Url: Lemon8Icon,
  snapchatUrl: SnapchatIcon,
  twitterUrl: TwitterIcon,
} satisfies Record<SocialNetwork, unknown>;

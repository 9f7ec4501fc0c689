import { Rect } from 'react-native-svg';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { Colors } from '@/components/look/Colors';

const ground = <Rect width={35} height={35} rx={5} fill="white" />;

/** An arc over a zigzag line. */
export const WalletConnectIcon = drawIcon({
  grid: [35, 35],
  size: [35, 35],
  fill: Colors.Blue,
  shapes: (color) => (
    <>
      {ground}
      <LinePath
        d="M7 13.5c5.8-5.7 15.2-5.7 21 0M6.5 18l5.5 5.3 5.5-5.3 5.5 5.3 5.5-5.3"
        color={color}
        width={2.6}
      />
    </>
  ),
});

/** A purse. */
export const BrowserWalletIcon = drawIcon({
  grid: [35, 35],
  size: [35, 35],
  fill: Colors.Orange,
  shapes: (color) => (
    <>
      {ground}
      <LinePath
        d="M24.5 12V8.5L9.5 10A2.5 2.5 0 0 0 7 12.5v12A2.5 2.5 0 0 0 9.5 27h16a2.5 2.5 0 0 0 2.5-2.5v-10A2.5 2.5 0 0 0 25.5 12h-16M23 19.5v.1"
        color={color}
        width={2.4}
      />
    </>
  ),
});

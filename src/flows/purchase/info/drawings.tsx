import { Circle, G, Path, Rect } from 'react-native-svg';
import { drawIcon } from '@/components/icons/drawIcon';

const Parcel = () => (
  <>
    <Path d="M46 58 92 44l46 14v48l-46 16-46-16Z" fill="#e6c49a" />
    <Path d="M46 58l46 15v49l-46-16Z" fill="#d6ac7b" />
    <Path d="M46 58 92 44l46 14-46 15Z" fill="#f3d9b5" />
    <Path d="m64 52.5 46 15v13l-9-3V70.5l-46-15Z" fill="#fff3df" />
  </>
);

/** One parcel that several purchases drop into. */
export const FlatRatePicture = drawIcon({
  grid: [184, 140],
  size: [184, 140],
  shapes: () => (
    <>
      <Circle cx={92} cy={76} r={62} fill="#f1eaff" />
      <Path d="M30 130h124" stroke="#d9ccfb" strokeWidth={4} strokeLinecap="round" />
      <Parcel />
      <G>
        <Rect x={56} y={16} width={20} height={20} rx={5} fill="#794cf5" transform="rotate(-12 66 26)" />
        <Circle cx={94} cy={18} r={10} fill="#ffb82e" />
        <Path d="m118 14 13 8-8 13-13-8Z" fill="#cf0" />
      </G>
      <Circle cx={146} cy={108} r={18} fill="#794cf5" />
      <Path
        d="M150 101c-1-2-3-3-5-3-3 0-5 2-5 4 0 6 11 3 11 9 0 3-3 4-6 4-2 0-5-1-6-3M145 95v26"
        stroke="#fff"
        strokeWidth={2.6}
        strokeLinecap="round"
      />
    </>
  ),
});

/** Illustration for single-item shipping: one parcel on its way. */
export const SingleItemPicture = drawIcon({
  grid: [184, 140],
  size: [184, 140],
  shapes: () => (
    <>
      <Circle cx={92} cy={76} r={62} fill="#f1eaff" />
      <Path d="M30 130h124" stroke="#d9ccfb" strokeWidth={4} strokeLinecap="round" />
      <Path d="M12 72h22M6 86h28M16 100h18" stroke="#794cf5" strokeWidth={5} strokeLinecap="round" />
      <Parcel />
      <Path d="M92 6c-11 0-19 8-19 18 0 13 19 27 19 27s19-14 19-27c0-10-8-18-19-18Z" fill="#794cf5" />
      <Circle cx={92} cy={24} r={7} fill="#fff" />
    </>
  ),
});

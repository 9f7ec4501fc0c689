import { Circle } from 'react-native-svg';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { Colors } from '@/components/look/Colors';

export const TimerIcon = drawIcon({
  grid: [35, 35],
  size: [35, 35],
  fill: Colors.Purple,
  shapes: (color) => (
    <>
      <Circle cx={17.5} cy={19.5} r={11} stroke={color} strokeWidth={2.2} />
      <LinePath d="M17.5 13.5v6l4 2.5M14 4.5h7M26.5 9.5l2-2" color={color} width={2.2} />
    </>
  ),
});

/** A power symbol. */
export const EndShowIcon = drawIcon({
  grid: [35, 35],
  size: [35, 35],
  fill: Colors.Red,
  shapes: (color) => <LinePath d="M17.5 5.5v11M11.2 9.2a11 11 0 1 0 12.6 0" color={color} width={2.4} />,
});

/** A list with bullets. */
export const ActivityIcon = drawIcon({
  grid: [26, 26],
  size: [26, 26],
  fill: Colors.Black,
  shapes: (color) => (
    <LinePath d="M3 6h.1M3 13h.1M3 20h.1M9 6h14M9 13h14M9 20h14" color={color} width={2.4} />
  ),
});

/** A gavel over its block. */
export const AuctionIcon = drawIcon({
  grid: [35, 35],
  size: [35, 35],
  fill: Colors.Purple,
  shapes: (color) => (
    <LinePath
      d="m14 9.5 8 8M17.5 6l-7 7M25.5 14l-7 7M18 13.5 7 24.5M19 29.5h10.5"
      color={color}
      width={2.4}
    />
  ),
});

/** A parcel on its way. */
export const SendItemIcon = drawIcon({
  grid: [35, 35],
  size: [35, 35],
  fill: Colors.Purple,
  shapes: (color) => (
    <LinePath
      d="M17.5 30 5.5 24V12l12-6.5 12 6.5v4M5.5 12l12 6 12-6M17.5 18v12M21.5 24.5H31M27.5 21l3.5 3.5-3.5 3.5"
      color={color}
      width={2.2}
    />
  ),
});

/** A video camera with a person on it. */
export const CallIcon = drawIcon({
  grid: [35, 35],
  size: [35, 35],
  fill: Colors.Purple,
  shapes: (color) => (
    <>
      <Circle cx={14} cy={15.5} r={2.8} stroke={color} strokeWidth={2.2} />
      <LinePath
        d="M7.5 8h13a3.5 3.5 0 0 1 3.5 3.5v12a3.5 3.5 0 0 1-3.5 3.5h-13A3.5 3.5 0 0 1 4 23.5v-12A3.5 3.5 0 0 1 7.5 8ZM24 15l7-4v13l-7-4M9 27a5 5 0 0 1 10 0"
        color={color}
        width={2.2}
      />
    </>
  ),
});

/** Three sliders. */
export const SettingsIcon = drawIcon({
  grid: [35, 35],
  size: [35, 35],
  fill: Colors.Purple,
  shapes: (color) => (
    <>
      <LinePath d="M6 9.5h13M25 9.5h4M6 17.5h4M16 17.5h13M6 25.5h11M23 25.5h6" color={color} width={2.2} />
      <Circle cx={22} cy={9.5} r={3} stroke={color} strokeWidth={2.2} />
      <Circle cx={13} cy={17.5} r={3} stroke={color} strokeWidth={2.2} />
      <Circle cx={20} cy={25.5} r={3} stroke={color} strokeWidth={2.2} />
    </>
  ),
});

export const PauseIcon = drawIcon({
  grid: [35, 35],
  size: [35, 35],
  fill: Colors.Purple,
  shapes: (color) => (
    <>
      <Circle cx={17.5} cy={17.5} r={12} stroke={color} strokeWidth={2.2} />
      <LinePath d="M14.5 13v9M20.5 13v9" color={color} width={2.4} />
    </>
  ),
});

/** A point that sends waves to both sides. */
export const StreamingIcon = drawIcon({
  grid: [35, 35],
  size: [35, 35],
  fill: Colors.Purple,
  shapes: (color) => (
    <>
      <Circle cx={17.5} cy={17.5} r={2.8} fill={color} />
      <LinePath
        d="M12.2 12.2a7.5 7.5 0 0 0 0 10.6M22.8 12.2a7.5 7.5 0 0 1 0 10.6M8.3 8.3a13 13 0 0 0 0 18.4M26.7 8.3a13 13 0 0 1 0 18.4"
        color={color}
        width={2.2}
      />
    </>
  ),
});

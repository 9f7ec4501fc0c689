import { Circle } from 'react-native-svg';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';

const drawRound = (arrows: string) =>
  drawIcon({
    grid: [50, 50],
    size: [50, 50],
    fill: 'white',
    shapes: (color) => (
      <>
        <Circle cx={25} cy={25} r={25} fill="black" fillOpacity={0.3} />
        <LinePath d={arrows} color={color} width={2} />
      </>
    ),
  });

export const FullScreenIcon = drawRound('M27.5 16.5h6v6M33.5 16.5l-7 7M22.5 33.5h-6v-6M16.5 33.5l7-7');
export const ExitFullScreenIcon = drawRound('M33 23.5h-6.5v-6.5M27 23l7-7M17 26.5h6.5v6.5M23 27l-7 7');

import { Path } from 'react-native-svg';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { Colors } from '@/components/look/Colors';

const drawSoundIcon = (loudspeakerOrMicrophone: string, lines: string) =>
  drawIcon({
    grid: [24, 24],
    size: [50, 50],
    fill: Colors.White,
    shapes: (color) => (
      <>
        <Path d={loudspeakerOrMicrophone} fill={color} />
        <LinePath d={lines} color={color} width={2} />
      </>
    ),
  });

const loudspeaker =
  'M11 4.6v14.8a.9.9 0 0 1-1.5.7L5.6 16H3a1 1 0 0 1-1-1V9a1 1 0 0 1 1-1h2.6l3.9-4.1a.9.9 0 0 1 1.5.7z';
export const MutedIcon = drawSoundIcon(loudspeaker, 'M3 2.5 21 21.5');
export const UnmutedIcon = drawSoundIcon(loudspeaker, 'M15 9a4.2 4.2 0 0 1 0 6M18 6a8.5 8.5 0 0 1 0 12');

const microphone = 'M12 5a2.5 2.5 0 0 1 2.5 2.5v4a2.5 2.5 0 0 1-5 0v-4A2.5 2.5 0 0 1 12 5z';
const stand = 'M7.5 11.5a4.5 4.5 0 0 0 9 0M12 16v2.5';
export const MicOnIcon = drawSoundIcon(microphone, stand);
export const MicOffIcon = drawSoundIcon(microphone, `${stand}M6.5 5.5l11 13`);

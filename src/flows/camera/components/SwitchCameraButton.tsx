import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { RoundButton } from './RoundButton';

const SwitchIcon = drawIcon({
  grid: [24, 24],
  size: [26, 26],
  fill: 'white',
  shapes: (color) => (
    <LinePath
      d="M4.5 10A7.8 7.8 0 0 1 19 8.5M19.5 4v4.5H15M19.5 14A7.8 7.8 0 0 1 5 15.5M4.5 20v-4.5H9"
      color={color}
    />
  ),
});

export const SwitchCameraButton = (props: { onPress: () => void; disabled?: boolean }) => (
  <RoundButton label="Switch camera" {...props}>
    <SwitchIcon />
  </RoundButton>
);

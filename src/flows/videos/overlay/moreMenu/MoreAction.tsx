import { memo } from 'react';
import { Circle } from 'react-native-svg';
import { drawIcon } from '@/components/icons/drawIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { AnyVideoAction, type AnyVideoActionButtonProps } from '@/flows/videos/overlay/AnyVideoActionButton';
import type { AnyVideoActionsProps } from '@/flows/videos/overlay/AnyVideoActionsProps';
import { iconBackground } from '@/flows/videos/overlay/actions/iconBackground';
import { useAnyVideoMoreActions } from './useAnyVideoMoreActions';

const MoreIcon = drawIcon({
  grid: [24, 24],
  size: [24, 24],
  fill: Colors.White,
  shapes: (color) => [4, 12, 20].map((x) => <Circle key={x} cx={x} cy={12} r={2} fill={color} />),
});

type MoreActionProps = AnyVideoActionButtonProps &
  Pick<AnyVideoActionsProps, 'video' | 'editable' | 'onUpdated' | 'onDeleted'>;

/** The button for the menu of further actions; hidden if there are none. */
export const MoreAction = memo(({ video, editable, onUpdated, onDeleted, ...button }: MoreActionProps) => {
  const { rpx } = useResponsiveContext();
  const [present, hasActions] = useAnyVideoMoreActions(video, { editable, onUpdated, onDeleted });
  if (!hasActions) return null;
  return (
    <AnyVideoAction label="More" bgColor={iconBackground.light} {...button} onPress={() => present()}>
      <MoreIcon size={rpx(24)} />
    </AnyVideoAction>
  );
});

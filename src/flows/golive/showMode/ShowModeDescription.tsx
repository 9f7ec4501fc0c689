/*
 * Renders a show mode's description as one text whose fixed words are grey and whose filled-in
 * values are purple. The description is split into segments, and each becomes a text nested in an
 * outer one that sets size, line height and opacity for the whole.
 */
import { useMemo } from 'react';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import type { ShowModeInfo } from './ShowMode';
import {
  type DescriptionSegment,
  type DescriptionValues,
  showModeDescriptionAsSegments,
} from './showModeDescriptionAsSegments';

const TextSegment = ({ segment }: { segment: DescriptionSegment }) => (
  <Typography.Text
    suppressHighlighting
    color={segment.type === 'static' ? '#757575' : 'rgba(123, 75, 246, 0.9)'}
  >
    {segment.text}
  </Typography.Text>
);

interface ShowModeDescriptionProps {
  showMode: ShowModeInfo;
  params: DescriptionValues;
  disabled?: boolean;
}

export const ShowModeDescription = ({ showMode, params, disabled = false }: ShowModeDescriptionProps) => {
  const { rpx } = useResponsiveContext();
  // The result is reused only while the caller passes the same `params` object; an equal but newly
  // built one makes the description be split again.
  const segments = useMemo(
    () => showModeDescriptionAsSegments(showMode.description, params),
    [showMode.description, params],
  );
  return (
    <Typography.Text size={rpx(11)} lineHeight={rpx(16)} opacity={disabled ? 0.5 : 1}>
      {segments.map((segment, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of one text never change places
        <TextSegment key={i} segment={segment} />
      ))}
    </Typography.Text>
  );
};

import { memo } from 'react';
import type { DisplayMode } from './bubbleShapes';
import { useTextMaxWidth } from './bubbleSizes';
import { BubbleText, TextBox } from './TextBox';

const upgradeText =
  'Cannot view this kind of message right now. Please upgrade the app to latest version to view this message.';

export const UpgradeText = () => <BubbleText color="rgba(255, 132, 94, 0.75)">{upgradeText}</BubbleText>;

export const UnsupportedMessage = memo(({ mode }: { mode: DisplayMode }) => (
  <TextBox mode={mode} style={{ maxWidth: useTextMaxWidth() }}>
    <UpgradeText />
  </TextBox>
));

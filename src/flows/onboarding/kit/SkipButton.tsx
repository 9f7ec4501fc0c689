import { ActionButton, type ActionButtonProps } from './ActionButton';

export const SkipButton = (props: ActionButtonProps) => (
  <ActionButton fillColor="rgba(99, 99, 99, 0.4)" textColor="#fff" {...props} text="Skip" />
);

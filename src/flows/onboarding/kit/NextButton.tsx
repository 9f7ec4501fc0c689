import { ActionButton, type ActionButtonProps } from './ActionButton';

export const NextButton = (props: ActionButtonProps) => <ActionButton {...props} text="Next" />;

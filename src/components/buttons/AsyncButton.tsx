import { useOnPromise } from '@/components/actions/useOnPromise';
import { Button, type ButtonProps } from './Button';

interface AsyncButtonProps extends Omit<ButtonProps, 'onPress' | 'loading'> {
  onPress?: () => unknown;
}

/** Shows its spinner for as long as the action runs, and an alert when it fails. */
export const AsyncButton = ({ onPress, ...button }: AsyncButtonProps) => {
  const { loading, onPromise } = useOnPromise(async () => {
    await onPress?.();
  });
  return <Button {...button} loading={loading} onPress={onPromise} />;
};

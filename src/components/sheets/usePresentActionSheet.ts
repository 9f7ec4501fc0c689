import { useActionSheet } from '@expo/react-native-action-sheet';
import { usePersistFn } from '@/services/async/usePersistFn';
import { isWeb } from '@/services/environment';
import { useActionSheetLook } from './useActionSheetLook';
import { useCancelOnBack } from './useCancelOnBack';

export interface ActionSheetAction {
  /** Identifies the action for the caller. */
  type: string;
  title: string;
  onPress?: () => void;
  danger?: boolean;
  hidden?: boolean | (() => boolean);
}

interface ActionSheetOptions<Action> {
  actions: readonly Action[];
  title?: string;
  description?: string;
  cancelText?: string;
}

type OnChosen<Action> = (action?: Action) => void;

/** Returns a function that lets the user choose one of the actions, and whether there are any to choose from. */
export const usePresentActionSheet = <Action extends ActionSheetAction>({
  actions,
  title,
  description,
  cancelText = 'Cancel',
}: ActionSheetOptions<Action>) => {
  const { showActionSheetWithOptions } = useActionSheet();
  const look = useActionSheetLook();
  const setIsOpen = useCancelOnBack();
  const visible = actions.filter(({ hidden }) => !(typeof hidden === 'function' ? hidden() : hidden));

  const present = usePersistFn((onChosen?: OnChosen<Action>) => {
    const isCallback = typeof onChosen === 'function';
    if (onChosen && !isCallback)
      // biome-ignore lint/suspicious/noConsole: a press event was passed as the callback
      console.warn('usePresentActionSheet callback should ba a function');
    if (!visible.length) return;
    const danger = visible.findIndex((action) => action.danger);
    setIsOpen(true);
    showActionSheetWithOptions(
      {
        ...look,
        // In browsers, only a modal takes the keyboard focus from the page beneath.
        useModal: isWeb,
        title,
        message: description,
        options: [...visible.map((action) => action.title), cancelText],
        cancelButtonIndex: visible.length,
        destructiveButtonIndex: danger < 0 ? undefined : danger,
      },
      (index) => {
        setIsOpen(false);
        const action = visible[index ?? -1];
        action?.onPress?.();
        if (isCallback) onChosen(action);
      },
    );
  });
  return [present, visible.length > 0] as const;
};

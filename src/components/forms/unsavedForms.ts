import { createContext, type RefObject, useContext, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { showAlert } from '@/services/errors/showAlert';

type SaveButton = View & Partial<Pick<HTMLElement, 'scrollIntoView'>>;

export interface UnsavedForm {
  /** Says that the form isn't saved, and how to save it. */
  hint: string;
  saveButton: RefObject<SaveButton | null>;
}

/** The forms inside one page that the user has filled in but not saved. */
export const UnsavedFormsContext = createContext<Set<UnsavedForm> | null>(null);

/** Counts a form as unsaved while there is a `hint`. Returns the ref for the view that contains its save button. */
export const useUnsavedForm = (hint: string | undefined) => {
  const forms = useContext(UnsavedFormsContext);
  const saveButton = useRef<SaveButton>(null);
  useEffect(() => {
    if (!hint || !forms) return;
    const form = { hint, saveButton };
    forms.add(form);
    return () => void forms.delete(form);
  }, [forms, hint]);
  return saveButton;
};

/**
 * Wraps the action of a page's main button. While a form inside the page is unsaved, a press only shows its hint:
 * otherwise a purchase would go to the old address, although the buyer has just typed a new one.
 */
export const useIfFormsSaved = (action: () => unknown) => {
  const forms = useContext(UnsavedFormsContext);
  return () => {
    const [unsaved] = forms ?? [];
    if (!unsaved) return action();
    // Only browsers have this method.
    unsaved.saveButton.current?.scrollIntoView?.({ block: 'nearest' });
    showAlert(unsaved.hint);
  };
};

import { dismissals, followKeyboard } from './followKeyboard';

test('Escape first leaves a date field, whose calendar may be open, and only then closes the dialog', () => {
  Element.prototype.getClientRects = () => [{}] as unknown as DOMRectList;
  document.body.innerHTML = '<div aria-modal="true"><input type="date"></div>';
  const [dialog, field] = document.querySelectorAll<HTMLElement>('div, input');
  const dismiss = jest.fn();
  if (dialog) dismissals.set(dialog, dismiss);
  followKeyboard();
  field?.focus();
  const pressEscape = () =>
    document.activeElement?.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true }));
  pressEscape();
  expect(dismiss).not.toHaveBeenCalled();
  pressEscape();
  expect(dismiss).toHaveBeenCalledTimes(1);
});

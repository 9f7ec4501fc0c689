import { withConfirm } from './withConfirm';
import { withConfirmationAsync } from './withConfirmationAsync';

test("the browser's dialog shows the title and the message, and leaves out an empty title", async () => {
  const confirm = jest.fn((_text?: string) => true);
  window.confirm = confirm;
  await expect(withConfirm()).resolves.toBe(true);
  await withConfirmationAsync({ title: '', message: 'Unpublish?' });
  expect(confirm.mock.calls).toEqual([['Are you sure?\nThis action can not be undone'], ['Unpublish?']]);
});

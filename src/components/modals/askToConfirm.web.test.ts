import { withConfirm } from './withConfirm';
import { withConfirmationAsync } from './withConfirmationAsync';

test('the browser asks with the texts that there are', async () => {
  const confirm = jest.fn((_text?: string) => true);
  window.confirm = confirm;
  await expect(withConfirm()).resolves.toBe(true);
  await withConfirmationAsync({ title: '', message: 'Unpublish?' });
  expect(confirm.mock.calls).toEqual([['Are you sure?\nThis action can not be undone'], ['Unpublish?']]);
});

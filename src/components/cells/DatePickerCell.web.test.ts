import { act, createElement, type ReactNode } from 'react';
import type * as Cell from './DatePickerCell';

interface Dom {
  createRoot(place: Element): { render(content: ReactNode): void };
}
const { createRoot } = jest.requireActual<Dom>('react-dom/client');
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true, matchMedia: () => ({ matches: false }) });
const { DatePickerCell } = jest.requireActual<typeof Cell>('./DatePickerCell');

test('a time that has passed today is not chosen, but kept for a later day', async () => {
  jest.useFakeTimers({ now: new Date('2030-05-01T14:05:30') });
  const onChange = jest.fn();
  const page = document.createElement('div');
  await act(async () => createRoot(page).render(createElement(DatePickerCell, { onChange })));
  await act(async () => page.querySelector<HTMLElement>('[role=button], button')?.click());
  const fill = (type: string, moment: string) =>
    act(async () => {
      const field = page.querySelector<HTMLInputElement>(`[type=${type}]`);
      if (field) field.valueAsDate = new Date(moment);
      field?.dispatchEvent(new Event('input', { bubbles: true }));
    });
  await fill('time', '1970-01-01T09:00Z');
  await fill('date', '2030-05-02');
  expect(onChange.mock.calls).toEqual([[undefined], [new Date('2030-05-02T09:00')]]);
});

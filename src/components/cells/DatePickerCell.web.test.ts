import { act, createElement, type ReactNode } from 'react';
import type * as Cell from './DatePickerCell';

interface Dom {
  createRoot(place: Element): { render(content: ReactNode): void };
}
const { createRoot } = jest.requireActual<Dom>('react-dom/client');
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true, matchMedia: () => ({ matches: false }) });
const { DatePickerCell } = jest.requireActual<typeof Cell>('./DatePickerCell');

const onChange = jest.fn();
const open = async () => {
  jest.useFakeTimers({ now: new Date('2030-05-01T14:05:30') });
  onChange.mockClear();
  const page = document.createElement('div');
  document.body.replaceChildren(page);
  await act(async () => createRoot(page).render(createElement(DatePickerCell, { onChange })));
  await act(async () => page.querySelector<HTMLElement>('[role=button], button')?.click());
  const field = (type: string) => page.querySelector<HTMLInputElement>(`[type=${type}]`);
  const fill = (type: string, moment: string) =>
    act(async () => {
      const input = field(type);
      if (input) input.valueAsDate = moment ? new Date(moment) : null;
      input?.dispatchEvent(new Event('input', { bubbles: true }));
    });
  return { page, field, fill };
};

test('a time that has already passed today is not accepted, but is kept if the user then picks a later day', async () => {
  const { fill } = await open();
  await fill('time', '1970-01-01T09:00Z');
  await fill('date', '2030-05-02');
  expect(onChange.mock.calls).toEqual([[undefined], [new Date('2030-05-02T09:00')]]);
});

test.each([
  ['in the past', '2030-01-05', 'This time has passed'],
  ['in the year 31', '0031-01-05', 'Please enter a valid date'],
  ['that does not exist', '', 'Please enter a valid date'],
])(
  'a date %s stays in its field, with an error message once the field loses focus',
  async (_, day, message) => {
    const { page, field, fill } = await open();
    const pause = () => act(async () => jest.advanceTimersByTime(1000));
    await fill('date', day);
    await pause();
    expect(page.textContent).not.toContain(message);
    await act(async () => field('time')?.focus());
    await pause();
    expect(page.textContent).toContain(message);
    expect(field('date')?.value).toBe(day);
    await fill('date', '2031-01-05');
    expect(onChange.mock.calls).toEqual([[undefined], [new Date('2031-01-05T14:05')]]);
  },
);

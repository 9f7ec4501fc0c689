import { fireEvent, render, screen } from '@testing-library/react-native';
import { BehaviorSubject } from 'rxjs';
import { WiredMobileSearchBar } from './WiredMobileSearchBar';

const field = () => screen.getByPlaceholderText('Search');
const shown = () => field().props.value;
const type = (text: string) => fireEvent.changeText(field(), text);
const leaveField = () => fireEvent(field(), 'endEditing');

test.each([
  [false, 'hat', 'hat'],
  [true, '', ''],
])(
  'a typed text applies only once the search is submitted (cleared afterwards: %s)',
  (clearQueryOnSearch, query, left) => {
    const query$ = new BehaviorSubject('bag');
    const onSearch = jest.fn();
    render(<WiredMobileSearchBar {...{ query$, onSearch, clearQueryOnSearch }} />);
    expect(shown()).toBe('bag');
    type('hat');
    expect(query$.value).toBe('bag');
    leaveField();
    expect(onSearch).toHaveBeenCalledWith('hat');
    expect([query$.value, shown()]).toEqual([query, left]);
  },
);

test('the clear button empties the field and the query at once, and is replaced by the search button', () => {
  const query$ = new BehaviorSubject('bag');
  const onSearch = jest.fn();
  render(<WiredMobileSearchBar query$={query$} onSearch={onSearch} />);
  expect(screen.queryByLabelText('Search', { exact: true })).toBe(field());
  fireEvent.press(screen.getByLabelText('Clear'));
  expect([query$.value, shown()]).toEqual(['', '']);
  fireEvent.press(screen.getByRole('button', { name: 'Search' }));
  expect(onSearch).toHaveBeenCalledWith('');
});

test('an instant search updates the query with each keystroke', () => {
  const query$ = new BehaviorSubject('');
  render(<WiredMobileSearchBar query$={query$} instanceSearchEnabled />);
  expect(screen.queryByRole('button')).toBeNull();
  type('ha');
  expect([query$.value, shown()]).toEqual(['ha', 'ha']);
  expect(screen.getByLabelText('Clear')).toBeOnTheScreen();
});

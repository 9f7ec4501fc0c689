import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Subject } from 'rxjs';
import { CollapsibleCommentInput } from './CollapsibleCommentInput';

test('the closed field opens for whoever is led into it from elsewhere', () => {
  const onExpanded = jest.fn();
  render(
    <CollapsibleCommentInput autoCollapse maxWidth={200} text="@marcus_bell " onExpanded={onExpanded} />,
  );
  expect(screen.queryByLabelText('Send')).toBeNull();
  fireEvent(screen.getByDisplayValue('@marcus_bell '), 'focus');
  expect(screen.getByLabelText('Send')).toBeEnabled();
  expect(onExpanded).toHaveBeenCalledTimes(1);
});

test('a field that was closed while it had the focus opens for the next letter', () => {
  const collapsed = new Subject<boolean>();
  const onExpanded = jest.fn();
  render(<CollapsibleCommentInput maxWidth={200} collapsed={collapsed} onExpanded={onExpanded} />);
  const field = screen.getByPlaceholderText('Say something...');
  fireEvent(field, 'focus');
  act(() => collapsed.next(true));
  expect(screen.queryByLabelText('Send')).toBeNull();
  fireEvent.changeText(field, 'T');
  expect(screen.getByLabelText('Send')).toBeTruthy();
  expect(onExpanded).toHaveBeenCalledTimes(1);
});

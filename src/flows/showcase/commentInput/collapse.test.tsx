import { fireEvent, render, screen } from '@testing-library/react-native';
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

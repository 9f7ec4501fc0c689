import { act, render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { defer, throwError } from 'rxjs';
import { useObservable } from '@/services/observables/useObservable';
import type { ErrorFallbackProps } from './ErrorBoundary';
import { withErrorBoundary } from './withErrorBoundary';

let isRefused = true;
const profile$ = defer(() => (isRefused ? throwError(() => new Error('refused')) : ['Ann']));
const Page = ({ title }: { title: string }) => (
  <Text>
    {title} {useObservable(profile$, 'profile')}
  </Text>
);
const Fallback = ({ error, eventId, resetError }: ErrorFallbackProps) => (
  <Text onPress={resetError}>
    {String(error)} {eventId}
  </Text>
);
const Guarded = withErrorBoundary(Page, { fallback: Fallback });
const Quiet = withErrorBoundary(Page);

let printed: jest.SpyInstance;
beforeEach(() => {
  printed = jest.spyOn(console, 'error').mockImplementation(() => {});
});
afterEach(() => printed.mockRestore());

test('a failed read affects only its own component, is logged with an id, and is repeated on retry', () => {
  isRefused = true;
  render(
    <View>
      <Guarded title="Profile" />
      <Quiet title="Badge" />
      <Text>the rest</Text>
    </View>,
  );
  const fallback = screen.getByText(/^Error: refused [0-9a-f]{32}$/);
  const [, id = ''] = /refused (\w+)/.exec(fallback.props.children.join('')) ?? [];
  expect(printed.mock.calls.flat().join()).toContain(id);
  expect(screen.getByText('the rest')).toBeVisible();
  expect(screen.queryByText(/Badge/)).toBeNull();

  isRefused = false;
  act(() => fallback.props.onPress());
  expect(screen.getByText('Profile Ann')).toBeVisible();
});

import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { LoadingIndicatorProvider } from './LoadingIndicatorProvider';
import { useLoading } from './useLoading';

const asking: Record<string, ReturnType<typeof useLoading>> = {};
const Page = ({ name }: { name: string }) => {
  asking[name] = useLoading();
  return null;
};

test('the indicator stays until every component that showed it has hidden it or unmounted', () => {
  const pages = (...names: string[]) => (
    <LoadingIndicatorProvider loadingIndicator={<Text>{'busy'}</Text>}>
      {names.map((name) => (
        <Page key={name} name={name} />
      ))}
    </LoadingIndicatorProvider>
  );
  const { rerender } = render(pages('cart', 'profile'));
  const isBusy = () => screen.queryByText('busy') !== null;
  const after = (step: () => void) => {
    act(step);
    return isBusy();
  };
  expect(isBusy()).toBe(false);
  expect(after(() => asking.cart?.show())).toBe(true);
  expect(after(() => asking.cart?.show())).toBe(true);
  expect(after(() => asking.profile?.show())).toBe(true);
  expect(after(() => asking.cart?.hide())).toBe(true);
  rerender(pages('cart'));
  expect(isBusy()).toBe(false);
});

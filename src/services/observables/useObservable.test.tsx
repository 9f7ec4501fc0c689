import { act, render, screen } from '@testing-library/react-native';
import { type ReactNode, Suspense } from 'react';
import { Text, View } from 'react-native';
import { BehaviorSubject, defer, type Observable, of, Subject, switchMap } from 'rxjs';
import { ObservableResourceHolderProvider } from './ObservableResourceHolderProvider';
import { useObservable } from './useObservable';
import { useObservableInput } from './useObservableInput';

interface ReaderProps {
  name: string;
  of: () => Observable<unknown>;
  initial?: unknown;
}
const Reader = ({ name, of: streamOf, initial }: ReaderProps) => (
  <Text>{JSON.stringify(useObservable(streamOf, name, initial))}</Text>
);
const ReaderOfFresh = ({ name, of: streamOf, initial }: ReaderProps) => (
  <Text>{JSON.stringify(useObservable(defer(streamOf), name, initial))}</Text>
);
const Reloading = ({ load }: { load: (reload: number) => unknown }) => {
  const input$ = useObservableInput(0, 'reloads');
  const value = useObservable(input$.pipe(switchMap((reload) => of(load(reload)))), 'reloads');
  return <Text onPress={() => input$.next(7)}>{JSON.stringify(value)}</Text>;
};

const show = (reader: ReactNode) => (
  <View>
    <Suspense fallback={<Text>waiting</Text>}>{reader}</Suspense>
  </View>
);
const shown = () => screen.getAllByText(/./).map(({ props }) => props.children);
const settle = () => act(async () => {});

test('components with the same key share one subscription, but keep their own initial values', () => {
  const source = new Subject<string[]>();
  const subscribed = jest.fn(() => source);
  render(
    <>
      <ReaderOfFresh name="shared" of={subscribed} initial={null} />
      <ReaderOfFresh name="shared" of={subscribed} initial={[]} />
    </>,
  );
  expect(shown()).toEqual(['null', '[]']);
  act(() => source.next(['a']));
  expect(shown()).toEqual(['["a"]', '["a"]']);
  expect(subscribed).toHaveBeenCalledTimes(1);
});

test('a component without an initial value suspends until the first value, also after a change of key', async () => {
  const ann$ = new Subject<string>();
  const streamOfAnn = jest.fn(() => ann$);
  render(show(<Reader name="users/__none__" of={() => of('nobody')} />));
  expect(shown()).toEqual(['"nobody"']);

  screen.rerender(show(<Reader name="users/ann" of={streamOfAnn} />));
  expect(screen.getByText('waiting')).toBeVisible();
  await act(async () => ann$.next('Ann'));
  expect(screen.getByText('"Ann"')).toBeVisible();
  act(() => ann$.next('Anna'));
  expect(screen.getByText('"Anna"')).toBeVisible();
  expect(streamOfAnn).toHaveBeenCalledTimes(1);
});

test('a new input restarts the stream with the same key', () => {
  let calls = 0;
  render(<Reloading load={(reload) => [reload, ++calls]} />);
  act(() => screen.getByText('[0,1]').props.onPress());
  expect(screen.getByText('[7,2]')).toBeVisible();
});

test('each new provider reloads the keys in its namespace, and shares all other keys', async () => {
  let loaded = 0;
  const load = () => defer(async () => ++loaded);
  const scope = (key: number) =>
    show(
      <ObservableResourceHolderProvider namespace="page/" key={key}>
        <Reader name="page/own" of={load} />
        <Reader name="common" of={load} />
      </ObservableResourceHolderProvider>,
    );
  render(scope(1));
  await settle();
  expect(shown()).toEqual(['1', '2']);
  screen.rerender(scope(2));
  await settle();
  expect(shown()).toEqual(['3', '2']);
});

test('a stream is closed about a minute after its last use, even if its source keeps emitting', () => {
  jest.useFakeTimers();
  const [kept$, quiet$, busy$] = [new BehaviorSubject(0), new BehaviorSubject(0), new BehaviorSubject(0)];
  const page = (isWhole: boolean) => (
    <ObservableResourceHolderProvider namespace="page/">
      <Reader name="page/kept" of={() => kept$} />
      {isWhole && <Reader name="page/quiet" of={() => quiet$} />}
      {isWhole && <Reader name="page/busy" of={() => busy$} />}
    </ObservableResourceHolderProvider>
  );
  const openAfter = (seconds: number) => {
    for (let second = 0; second < seconds; second++) {
      busy$.next(second);
      jest.advanceTimersByTime(1000);
    }
    return [kept$, quiet$, busy$].map(({ observed }) => observed);
  };
  render(page(true));
  screen.rerender(page(false));
  expect(openAfter(59)).toEqual([true, true, true]);
  expect(openAfter(20)).toEqual([true, false, false]);

  screen.unmount();
  jest.runAllTicks();
  expect(jest.getTimerCount()).toBe(0);
  jest.useRealTimers();
});

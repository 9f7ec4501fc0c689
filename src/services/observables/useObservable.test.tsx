import { act, render, screen } from '@testing-library/react-native';
import { type ReactNode, Suspense } from 'react';
import { Text, View } from 'react-native';
import { defer, Observable, of, Subject, switchMap, throwError } from 'rxjs';
import { ObservableResourceHolderProvider } from './ObservableResourceHolderProvider';
import { useObservable } from './useObservable';
import { useObservableInput } from './useObservableInput';

const Value = ({ value }: { value: unknown }) => <Text>{JSON.stringify(value)}</Text>;
const show = (reader: ReactNode) => (
  <View>
    <Suspense fallback={<Text>waiting</Text>}>{reader}</Suspense>
  </View>
);
const shownTexts = () => screen.getAllByText(/./).map(({ props }) => props.children);
const settle = () => act(async () => {});

test('readers of one key share one subscription, each with its own initial value', () => {
  const source = new Subject<string[]>();
  const subscribed = jest.fn();
  const Reader = ({ initial }: { initial: null | [] }) => {
    const fresh$ = new Observable<string[]>((subscriber) => {
      subscribed();
      return source.subscribe(subscriber);
    });
    return <Value value={useObservable(fresh$, 'shared', initial)} />;
  };
  render(
    <>
      <Reader initial={null} />
      <Reader initial={[]} />
    </>,
  );
  expect(shownTexts()).toEqual(['null', '[]']);
  act(() => source.next(['a']));
  expect(shownTexts()).toEqual(['["a"]', '["a"]']);
  expect(subscribed).toHaveBeenCalledTimes(1);
});

test('a reader without initial value waits for the first one, also after a change of key', async () => {
  const sources: Record<string, Subject<string>> = { ann: new Subject(), ben: new Subject() };
  const factory = jest.fn((uid: string) => sources[uid] ?? of('nobody'));
  const Reader = ({ uid }: { uid: string }) => (
    <Value value={useObservable(() => factory(uid), `user/${uid}`, undefined)} />
  );
  render(show(<Reader uid="__none__" />));
  expect(shownTexts()).toEqual(['"nobody"']);

  screen.rerender(show(<Reader uid="ann" />));
  expect(screen.getByText('waiting')).toBeVisible();
  await act(async () => sources.ann?.next('Ann'));
  expect(screen.getByText('"Ann"')).toBeVisible();
  act(() => sources.ann?.next('Anna'));
  expect(screen.getByText('"Anna"')).toBeVisible();
  expect(factory).toHaveBeenCalledTimes(2);
});

test('an input makes the keyed stream start anew', () => {
  let calls = 0;
  const Reader = () => {
    const input$ = useObservableInput(0, 'reloads');
    const value = useObservable(input$.pipe(switchMap((reload) => of([reload, ++calls]))), 'reloads');
    return <Text onPress={() => input$.next(7)}>{JSON.stringify(value)}</Text>;
  };
  render(<Reader />);
  act(() => screen.getByText('[0,1]').props.onPress());
  expect(screen.getByText('[7,2]')).toBeVisible();
});

test('a scope starts anew with each provider, and shares what is not its own', async () => {
  let made = 0;
  const later = () => defer(async () => ++made);
  const Reader = ({ name }: { name: string }) => <Value value={useObservable(later, name)} />;
  const scope = (key: number) =>
    show(
      <ObservableResourceHolderProvider namespace="page/" key={key}>
        <Reader name="page/own" />
        <Reader name="common" />
      </ObservableResourceHolderProvider>,
    );
  render(scope(1));
  await settle();
  expect(shownTexts()).toEqual(['1', '2']);
  screen.rerender(scope(2));
  await settle();
  expect(shownTexts()).toEqual(['3', '2']);
});

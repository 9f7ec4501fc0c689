import { act, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { defer, EMPTY, map, type Observable, Subject, throwError } from 'rxjs';
import { APIErrorWrapper } from '@/api/errors';
import type { RootNavigation } from '@/components/navigation/routes';
import { DiscoveryContentProviderBase } from '@/flows/discovery/rows/DiscoveryContentProviderBase';
import type { ServiceFactory } from '@/services/registry/serviceFactory';
import { ContentRows } from './ContentRows';

const refresh$ = new Subject<void>();

class Row extends DiscoveryContentProviderBase {
  constructor(
    key: string,
    private readonly answers$: () => Observable<boolean>,
    private readonly draw: () => ReactNode = () => <Text>{`${key} is here`}</Text>,
  ) {
    super(key, {} as ServiceFactory, {} as RootNavigation, { refreshSignal$: refresh$ });
  }
  available$() {
    return this.answers$();
  }
  renderContent() {
    return this.draw();
  }
  renderContentLoader() {
    return <Text>{`${this.key} is loading`}</Text>;
  }
}
const Broken = () => {
  throw new Error('broken row');
};
const texts = () => screen.queryAllByText(/./).map(({ props }) => props.children);
const NOTHING = "There's nothing here right now";

test('each row loads, appears and fails independently of the others', () => {
  jest.spyOn(console, 'error').mockImplementation();
  const stores$ = new Subject<boolean>();
  const events$ = new Subject<boolean>();
  let isDown = true;
  const shaky$ = defer(() => (isDown ? throwError(() => new Error('no network')) : stores$));
  const rows = [
    new Row('events', () => events$),
    new Row('shaky', () => shaky$),
    new Row(
      'broken',
      () => events$,
      () => <Broken />,
    ),
  ];
  render(<ContentRows providers={rows} width={390} bottomSpace={0} />);
  expect(texts()).toEqual(['events is loading', 'broken is loading']);
  act(() => events$.next(false));
  expect(texts()).toEqual([NOTHING]);
  act(() => events$.next(true));
  expect(texts()).toEqual(['events is here']);

  isDown = false;
  act(() => {
    refresh$.next();
    refresh$.next();
    stores$.next(true);
  });
  expect(texts()).toEqual(['events is here', 'shaky is here']);
});

test.each<[string, () => Promise<string[]>]>([
  ['has loaded', async () => []],
  ['is refused', () => Promise.reject(new APIErrorWrapper('NOT_FOUND', 'There is no such event'))],
])(
  'a page says that it is empty only after a row that has failed to load %s, and then stops its requests',
  async (_end, answer) => {
    jest.useFakeTimers();
    const fetch = jest.fn().mockRejectedValue(new Error('Internal server error'));
    class Shows extends Row {
      override available$() {
        return this.lastAnsweredList(fetch).pipe(map(({ length }) => length > 0));
      }
    }
    render(<ContentRows providers={[new Shows('shows', () => EMPTY)]} width={390} bottomSpace={0} />);
    await act(async () => refresh$.next());
    expect(texts()).toEqual([]);
    fetch.mockImplementation(answer);
    await act(() => jest.advanceTimersByTimeAsync(60_000));
    expect(texts()).toEqual([NOTHING]);
    const requests = fetch.mock.calls.length;
    await act(() => jest.advanceTimersByTimeAsync(600_000));
    expect(fetch).toHaveBeenCalledTimes(requests);

    fetch.mockRejectedValue(new Error('Internal server error'));
    await act(async () => refresh$.next());
    expect(texts()).toEqual([NOTHING]);
    jest.useRealTimers();
  },
);

import { act, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { defer, type Observable, Subject, throwError } from 'rxjs';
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

import { BehaviorSubject, of } from 'rxjs';
import type { SheetScreens } from '@/appComponents/showSheet/ShowCaseNavigatorContext';
import { afterPaying } from './afterPaying';

test('of two offers that wait for a payment, the second also waits until the sheet of the first is closed', () => {
  const sheetScreens$ = new BehaviorSubject<SheetScreens>(['_purchase']);
  const offered: string[] = [];
  for (const offer of ['prize', 'gift'])
    of(offer)
      .pipe(afterPaying(sheetScreens$))
      .subscribe(() => {
        offered.push(offer);
        sheetScreens$.next(['_receivedGift']);
      });
  sheetScreens$.next([]);
  expect(offered).toEqual(['prize']);
  sheetScreens$.next([]);
  expect(offered).toEqual(['prize', 'gift']);
});

import AsyncStorage from '@react-native-async-storage/async-storage';
import { Alert } from 'react-native';
import { sleep } from '@/services/async/sleep';
import AppStorage, { scopedKey } from './AppStorage';

const settle = () => sleep(10);
const stored = (name: string) => AsyncStorage.getItem(scopedKey(name));

test.each([
  ['nothing stored', undefined, 'default'],
  ['a stored value', '"kept"', 'kept'],
  ['text that is no JSON', '{oops', 'default'],
])(
  'with %s a subject starts with the stored value or the default, and stores the next value',
  async (name, text, expected) => {
    if (text) await AsyncStorage.setItem(scopedKey(name), text);
    const subject = AppStorage.behaviorSubject$(name, 'default');
    expect(subject.value).toBeUndefined();
    await settle();
    expect(subject.value).toBe(expected);
    subject.next('newer');
    await settle();
    expect(await stored(name)).toBe('"newer"');
  },
);

test('there is one subject per name, and a value set before the stored one is read is kept', async () => {
  await AsyncStorage.setItem(scopedKey('early'), '1');
  const subject = AppStorage.behaviorSubject$<number | boolean>('early', 5);
  expect(AppStorage.behaviorSubject$('early', 9)).toBe(subject);
  subject.next(2);
  await settle();
  expect([subject.value, await stored('early')]).toEqual([2, '2']);
  subject.next(false);
  await settle();
  expect(await stored('early')).toBe('false');
  subject.next(null);
  await settle();
  expect(await stored('early')).toBeNull();
});

test('a failed write does not affect the next one, and an unhandled failed read alerts the user', async () => {
  const subject = AppStorage.behaviorSubject$('full', 0);
  await settle();
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error('full'));
  subject.next(1);
  subject.next(2);
  await settle();
  expect(await stored('full')).toBe('2');

  const alert = jest.spyOn(Alert, 'alert');
  const broken = new Error('broken');
  jest.mocked(AsyncStorage.getItem).mockRejectedValueOnce(broken).mockRejectedValueOnce(broken);
  const shown = AppStorage.behaviorSubject$('broken', 'default');
  const handled = AppStorage.behaviorSubject$('handled', 'default', () => 'by hand');
  await settle();
  expect([shown.value, handled.value]).toEqual(['default', 'by hand']);
  expect(alert.mock.calls.map(([title]) => title)).toEqual(['broken']);
});

test('getJSONData$ emits each change of the data stored under its key', async () => {
  const seen: unknown[] = [];
  const following = AppStorage.getJSONData$('flags').subscribe((value) => seen.push(value));
  await settle();
  await AppStorage.storeJSONData('flags', { bolt: true });
  await settle();
  await AppStorage.storeNumberData('launches', 3);
  await AppStorage.removeData('flags');
  await settle();
  following.unsubscribe();
  expect(seen).toEqual([null, { bolt: true }, null]);
  expect([await AppStorage.getNumberData('launches'), await AppStorage.getNumberData('none')]).toEqual([
    3,
    undefined,
  ]);
});

import { chooseCloud } from './openCloud';

test('a production build never uses the local backend', () => {
  const local = { firebaseConfig: '', isProd: false, localBackendUrl: 'http://127.0.0.1:4800' };
  expect(chooseCloud(local)).toBe('local');
  expect(chooseCloud({ ...local, firebaseConfig: '{}' })).toBe('firebase');
  expect(() => chooseCloud({ ...local, isProd: true })).toThrow('EXPO_PUBLIC_FIREBASE_CONFIG');
  expect(() => chooseCloud({ ...local, localBackendUrl: '' })).toThrow('EXPO_PUBLIC_FIREBASE_CONFIG');
});

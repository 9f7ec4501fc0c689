import { dismissAuthSession, openAuthSessionAsync } from 'expo-web-browser';
import { Linking } from 'react-native';
import { config } from '@/services/environment';
import { openSignInWindow } from './openSignInWindow';

jest.mock('expo-web-browser', () => ({ dismissAuthSession: jest.fn(), openAuthSessionAsync: jest.fn() }));

test.each([
  'https://market.test/_oauth/patreon?code=1&state=2',
  'https://market.test/signed-in.html#access_token=1&state=2',
])(
  'the sign-in response %s can arrive as a link that opens the app, but only while the sign-in is open',
  async (link) => {
    jest.clearAllMocks();
    config.url = 'https://market.test';
    const listeners = new Set<(event: { url: string }) => void>();
    jest.spyOn(Linking, 'addEventListener').mockImplementation((_, listener) => {
      listeners.add(listener);
      return { remove: () => listeners.delete(listener) } as never;
    });
    const arrive = (url: string) => {
      for (const listener of listeners) listener({ url });
    };
    jest
      .mocked(openAuthSessionAsync)
      .mockImplementation(
        () =>
          new Promise((resolve) =>
            jest.mocked(dismissAuthSession).mockImplementation(() => resolve({ type: 'dismiss' } as never)),
          ),
      );

    const answer = openSignInWindow('https://patreon.test');
    arrive('https://market.test/alice');
    expect(dismissAuthSession).not.toHaveBeenCalled();
    arrive(link);
    expect(await answer).toBe(link);
    arrive(link);
    expect(dismissAuthSession).toHaveBeenCalledTimes(1);
  },
);

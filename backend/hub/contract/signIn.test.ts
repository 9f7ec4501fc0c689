import { createHash } from 'node:crypto';
import { speakSignIn } from '@backend/hub/contract/signInWire';
import { createHub, type Hub } from '@backend/hub/hub';
import { deleteApp } from 'firebase/app';
import { connectAuthEmulator, getAuth } from 'firebase/auth';
import type { Auth } from '@/services/cloud/cloud';
import { createFirebaseCloud } from '@/services/cloud/firebase/firebaseCloud';
import { startFirebase } from '@/services/cloud/firebase/firebaseSdk.web';
import { directTransport } from '@/services/cloud/local/directTransport';
import { createLocalCloud } from '@/services/cloud/local/localCloud';

interface Opened {
  auth: Auth;
  close(): Promise<void> | void;
}
const opens: Record<string, (hub: Hub) => Promise<Opened>> = {
  'local backend': async (hub) => createLocalCloud(directTransport(hub)),
  firebase: async (hub) => {
    const wire = await speakSignIn(hub);
    const sdk = await startFirebase(JSON.stringify({ projectId: 'demo-test', apiKey: 'none' }));
    connectAuthEmulator(getAuth(sdk.app), wire.address, { disableWarnings: true });
    const close = async () => {
      await deleteApp(sdk.app);
      await wire.close();
    };
    return { auth: createFirebaseCloud(sdk).auth, close };
  },
};

test.each(Object.entries(opens))(
  '%s: signs in and out, and refreshes the token claims only when forced',
  async (_name, open) => {
    const hub = createHub();
    const email = 'mia@example.com';
    hub.accounts.put({
      uid: 'mia',
      email,
      password: 'secret1',
      displayName: 'Mia',
      claims: { roles: ['buyer'] },
    });
    const { auth, close } = await open(hub);
    const seen: (string | null)[] = [];
    auth.onAuthStateChanged((user) => seen.push(user?.uid ?? null));

    await expect(auth.signInWithEmailAndPassword(email, 'wrong')).rejects.toMatchObject({
      code: 'auth/invalid-credential',
    });
    const { user, additionalUserInfo } = await auth.signInWithEmailAndPassword(email, 'secret1');
    expect(additionalUserInfo).toEqual({ isNewUser: false, providerId: 'password' });
    expect(user).toMatchObject({
      uid: 'mia',
      email,
      displayName: 'Mia',
      phoneNumber: null,
      providerId: 'firebase',
    });
    expect(auth.currentUser).toBe(user);

    const readClaims = async (forced?: boolean) => (await user.getIdTokenResult(forced)).claims;
    hub.accounts.put({ uid: 'mia', claims: { roles: ['seller'] } });
    expect(await readClaims()).toMatchObject({ roles: ['buyer'], auth_time: expect.any(Number) });
    expect((await readClaims(true)).roles).toEqual(['seller']);

    await user.updateProfile({ displayName: 'Mia M.' });
    expect([user.displayName, hub.accounts.get('mia')?.displayName]).toEqual(['Mia M.', 'Mia M.']);

    const token = hub.accounts.customToken('guest');
    const guest = await auth.signInWithCustomToken(token);
    expect(guest.additionalUserInfo).toEqual({ isNewUser: true, providerId: null });
    await expect(auth.signInWithCustomToken(token)).rejects.toThrow();

    const robin = { id: 'robin', email: 'robin@example.com', displayName: 'Robin' };
    const secret = 'only this window knows it';
    const prove = () =>
      hub.accounts.providerProofs.issue(
        'apple.com',
        robin,
        createHash('sha256').update(secret).digest('hex'),
      );
    const signInWithApple = (idToken: string, nonce = secret) =>
      auth.signInWithCredential({ providerId: 'apple.com', idToken, nonce });
    const idToken = prove();
    const byApple = await signInWithApple(idToken);
    expect(byApple.additionalUserInfo).toEqual({ isNewUser: true, providerId: 'apple.com' });
    await expect(signInWithApple(idToken)).rejects.toThrow();
    await expect(signInWithApple(prove(), 'a guess')).rejects.toThrow();
    const again = await signInWithApple(prove());
    expect([again.user.uid, again.additionalUserInfo.isNewUser]).toEqual([byApple.user.uid, false]);

    await auth.signOut();
    await new Promise((resolve) => setTimeout(resolve, 20));
    expect(auth.currentUser).toBeNull();
    expect(seen).toEqual([null, 'mia', 'guest', byApple.user.uid, null]);
    await close();
  },
);

import type { User } from '@/services/cloud/cloud';
import type { AccountChange, SignedIn } from '@/wire/protocol';
import type { RpcClient } from './rpcClient';

const MINUTE = 60_000;

export class LocalUser implements User {
  readonly providerId = 'firebase';

  constructor(
    private readonly rpc: RpcClient,
    private signedIn: SignedIn,
    /** Called when the ID token can't be renewed, for example because the account was deleted. */
    private readonly onFailedRenewal: (user: LocalUser, failure: unknown) => Promise<void>,
  ) {}
  get uid() {
    return this.signedIn.user.uid;
  }
  get email() {
    return this.signedIn.user.email;
  }
  get phoneNumber() {
    return this.signedIn.user.phoneNumber;
  }
  get displayName() {
    return this.signedIn.user.displayName;
  }
  get refreshToken() {
    return this.signedIn.refreshToken;
  }

  renewWith(signedIn: SignedIn) {
    this.signedIn = signedIn;
  }
  async getIdTokenResult(forceRefresh = false) {
    if (forceRefresh || this.signedIn.claims.exp * 1000 < Date.now() + MINUTE) await this.renew();
    return { token: this.signedIn.idToken, claims: { ...this.signedIn.claims } };
  }
  async getIdToken(forceRefresh?: boolean) {
    return (await this.getIdTokenResult(forceRefresh)).token;
  }
  unlink(providerId: string) {
    return this.change({ unlink: providerId });
  }
  updateEmail(email: string) {
    return this.change({ email });
  }
  async updateProfile({ displayName }: { displayName?: string }) {
    if (displayName !== undefined) await this.change({ displayName });
  }

  private async renew() {
    try {
      this.signedIn = await this.rpc.request('renewIdToken', { refreshToken: this.refreshToken });
    } catch (failure) {
      await this.onFailedRenewal(this, failure);
      throw failure;
    }
  }
  private async change(change: AccountChange) {
    const idToken = await this.getIdToken();
    const user = await this.rpc.request('changeAccount', { idToken, change });
    this.signedIn = { ...this.signedIn, user };
  }
}

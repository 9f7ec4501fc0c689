import type { Account, Accounts } from '@backend/market';
import { type Observable, Subject } from 'rxjs';
import { authError } from '@/wire/cloudError';
import { newId } from '@/wire/paths';
import type { AccountChange, SignedIn, SignInWay, UserRecord } from '@/wire/protocol';
import { createIdTokens } from './idTokens';
import { digestPassword, isPassword } from './passwords';
import { createProviderProofs, type ProviderProofs } from './providerProofs';
import { createSmsCodes, plainNumber } from './smsCodes';
import type { Ticket, Tickets } from './tickets';

const HOUR = 3_600_000;
const YEAR = 365 * 24 * HOUR;

interface Saved {
  accounts: Account[];
  passwords: Record<string, string>;
}
export interface AccountStore extends Accounts {
  signIn(way: SignInWay): SignedIn;
  change(idToken: string, change: AccountChange): UserRecord;
  providerProofs: ProviderProofs;
  sendSmsCode(phoneNumber: string): void;
  /** The last code sent to this phone number, until it is used or expires. */
  lastSmsCode(phoneNumber: string): string | undefined;
  changes$: Observable<void>;
  save(): Saved;
  load(saved: Saved): void;
}

export const toUserRecord = ({ uid, email, phoneNumber, displayName }: Account): UserRecord => ({
  uid,
  email: email ?? null,
  phoneNumber: phoneNumber ?? null,
  displayName: displayName ?? null,
});

export const createAccountStore = (tickets: Tickets): AccountStore => {
  const accounts = new Map<string, Account>();
  const passwords = new Map<string, string>();
  const changes$ = new Subject<void>();
  const idTokens = createIdTokens();
  const smsCodes = createSmsCodes();
  const providerProofs = createProviderProofs(tickets);

  const find = (isWanted: (account: Account) => boolean) => [...accounts.values()].find(isWanted);
  const findByEmail = (email: string) =>
    find((account) => account.email?.toLowerCase() === email.toLowerCase());

  const put: Accounts['put'] = ({ password, ...given }) => {
    const account: Account = { claims: {}, ...accounts.get(given.uid), ...given };
    accounts.set(account.uid, account);
    if (password !== undefined) passwords.set(account.uid, digestPassword(password));
    changes$.next();
    return account;
  };

  const admit = (
    account: Account,
    { issuedAt, claims }: Pick<Ticket, 'issuedAt' | 'claims'>,
  ): Pick<SignedIn, 'user' | 'idToken' | 'claims'> => ({
    user: toUserRecord(account),
    ...idTokens.issue(account.uid, { ...account.claims, ...claims }, issuedAt),
  });
  const welcome = (
    known: Account | undefined,
    uid: string,
    providerId: string | null,
    details: Partial<Account> = {},
    claims?: Ticket['claims'],
  ) => ({
    ...admit(known ?? put({ uid, ...details }), { issuedAt: Date.now(), claims }),
    refreshToken: tickets.issue('refresh', uid, YEAR, claims),
    isNewUser: !known,
    providerId,
  });

  const signIn = (way: SignInWay): SignedIn => {
    switch (way.way) {
      case 'customToken': {
        const ticket = tickets.find('signIn', way.token);
        if (!ticket) throw authError('invalid-custom-token', 'This sign-in link is not valid any more.');
        tickets.revoke(way.token);
        return welcome(accounts.get(ticket.uid), ticket.uid, null, {}, ticket.claims);
      }
      case 'password': {
        const account = findByEmail(way.email);
        const stored = account && passwords.get(account.uid);
        if (!stored || !isPassword(way.password, stored))
          throw authError('invalid-credential', 'The e-mail address or the password is wrong.');
        return welcome(account, account.uid, 'password');
      }
      case 'smsCode': {
        const phoneNumber = plainNumber(way.phoneNumber);
        smsCodes.use(phoneNumber, way.code);
        const known = find((account) => account.phoneNumber === phoneNumber);
        return welcome(known, known?.uid ?? newId(28), 'phone', { phoneNumber });
      }
      case 'provider': {
        const { providerId } = way.proof;
        const { id, email, displayName } = providerProofs.use(way.proof);
        const known = find(({ providers }) => providers?.[providerId] === id);
        if (!known && findByEmail(email))
          throw authError(
            'account-exists-with-different-credential',
            'You have an account with this e-mail address. Please sign in as you did before.',
          );
        const details = { email, displayName, providers: { [providerId]: id } };
        return welcome(known, known?.uid ?? newId(28), providerId, details);
      }
      case 'refresh': {
        const ticket = tickets.find('refresh', way.refreshToken);
        const account = ticket && accounts.get(ticket.uid);
        if (!account) throw authError('user-token-expired', 'Please sign in again.');
        const { refreshToken } = way;
        return { ...admit(account, ticket), refreshToken, isNewUser: false, providerId: null };
      }
    }
  };

  const verify: Accounts['verify'] = (idToken) => accounts.get(idTokens.read(idToken)?.sub ?? '') ?? null;

  const change = (idToken: string, wanted: AccountChange): UserRecord => {
    const account = verify(idToken);
    if (!account) throw authError('user-token-expired', 'Please sign in again.');
    const { uid } = account;
    if ('displayName' in wanted) return toUserRecord(put({ uid, displayName: wanted.displayName }));
    if ('email' in wanted) {
      const { email } = wanted;
      if (!/^\S+@\S+$/.test(email)) throw authError('invalid-email', 'This is no e-mail address.');
      if ((findByEmail(email)?.uid ?? uid) !== uid)
        throw authError('email-already-in-use', 'Another account has this e-mail address.');
      return toUserRecord(put({ uid, email }));
    }
    if (wanted.unlink === 'phone' && account.phoneNumber)
      return toUserRecord(put({ uid, phoneNumber: undefined }));
    if (wanted.unlink === 'password' && passwords.delete(uid)) return toUserRecord(put({ uid }));
    throw authError('no-such-provider', 'This account is not linked to that way of signing in.');
  };

  return {
    get: (uid) => accounts.get(uid),
    put,
    delete: (uid) => {
      accounts.delete(uid);
      passwords.delete(uid);
      tickets.revokeAllOf(uid);
    },
    customToken: (uid, claims) => tickets.issue('signIn', uid, HOUR, claims),
    verify,
    changes$,
    signIn,
    change,
    providerProofs,
    findPatron: (code, redirectUri) => providerProofs.usePatreonCode(code, redirectUri)?.id ?? null,
    // The app fetches a new token after one hour.
    postLinksToken: (uid) => tickets.issue('postLinks', uid, 2 * HOUR),
    findPostLinksSeller: (token) => tickets.find('postLinks', token)?.uid ?? null,
    sendSmsCode: smsCodes.send,
    lastSmsCode: smsCodes.last,
    save: () => ({ accounts: [...accounts.values()], passwords: Object.fromEntries(passwords) }),
    load: (saved) => {
      for (const account of saved.accounts) accounts.set(account.uid, account);
      for (const [uid, digest] of Object.entries(saved.passwords)) passwords.set(uid, digest);
    },
  };
};

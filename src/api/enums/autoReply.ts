import type { WordOf } from './WordOf';

export const RovantaConnectionItemPlatformEnum = { Fb: 'fb', Ig: 'ig' } as const;
export type RovantaConnectionItemPlatformEnum = WordOf<typeof RovantaConnectionItemPlatformEnum>;

export const RovantaItemConnectionStatusEnum = {
  Connecting: 'connecting',
  Success: 'success',
  Error: 'error',
} as const;
export type RovantaItemConnectionStatusEnum = WordOf<typeof RovantaItemConnectionStatusEnum>;

export const SendRovantaEmailRequestActionEnum = {
  EnableDmInInstagram: 'enable-dm-in-instagram',
  FinishViaDesktop: 'finish-via-desktop',
  LinkMetaAccount: 'link-meta-account',
} as const;
export type SendRovantaEmailRequestActionEnum = WordOf<typeof SendRovantaEmailRequestActionEnum>;

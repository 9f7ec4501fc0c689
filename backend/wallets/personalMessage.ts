import { keccak256 } from './keccak256';
import { type Point, publicKeyOf, recoverPublicKey, sign } from './secp256k1';

const SIGNATURE = /^0x([0-9a-f]{64})([0-9a-f]{64})(00|01|1b|1c)$/i;

const toHex = (value: bigint) => value.toString(16).padStart(64, '0');
const addressOf = ({ x, y }: Point) =>
  `0x${keccak256(Buffer.from(toHex(x) + toHex(y), 'hex'))
    .subarray(12)
    .toString('hex')}`;

/** What wallets sign for "personal_sign": the prefix keeps a signed message from being a valid payment. */
const digestOf = (message: string) => {
  const text = Buffer.from(message);
  const marked = Buffer.concat([Buffer.from(`\x19Ethereum Signed Message:\n${text.length}`), text]);
  return BigInt(`0x${keccak256(marked).toString('hex')}`);
};

/** Returns the address, in lower case, of the wallet that has signed the message; null if the signature is invalid. */
export const signerOf = (message: string, signature: string): string | null => {
  const [, r, s, parity = ''] = SIGNATURE.exec(signature) ?? [];
  if (!r || !s) return null;
  const isOdd = ['01', '1c'].includes(parity.toLowerCase());
  const signer = recoverPublicKey(digestOf(message), { r: BigInt(`0x${r}`), s: BigInt(`0x${s}`), isOdd });
  return signer && addressOf(signer);
};

export interface PrivateWallet {
  address: string;
  signMessage(message: string): string;
}

export const openWallet = (privateKey: bigint): PrivateWallet => {
  const publicKey = publicKeyOf(privateKey);
  if (!publicKey) throw new Error('This is no private key.');
  return {
    address: addressOf(publicKey),
    signMessage: (message) => {
      const { r, s, isOdd } = sign(digestOf(message), privateKey);
      return `0x${toHex(r)}${toHex(s)}${isOdd ? '1c' : '1b'}`;
    },
  };
};

import { keccak256 } from './keccak256';
import { openWallet, signerOf } from './personalMessage';

test.each([
  ['', 'c5d2460186f7233c927e7db2dcc703c0e500b653ca82273b7bfad8045d85a470'],
  ['abc', '4e03657aea45a94fc7d47ba826c8d667c0d1e6e33a64a036ec44f58fa12d6c45'],
  // More than one block.
  [Buffer.alloc(200, 0xa3), '3a57666b048777f2c953dc4456f45a2588e1cb6f2da760122d530ac2ce607d4a'],
])('the Keccak-256 hash of "%s" equals the published value', (message, hash) =>
  expect(keccak256(Buffer.from(message)).toString('hex')).toBe(hash),
);

const signature =
  '0xb91467e570a6466aa9e9876cbcd013baba02900b8979d43fe208a4a4f339f5fd6007e74cd82e037b800186422fc2da167c747ef045e5d18a5f5d4300f8e1a0291c';
const signer = '0x2c7536e3605d9c16a7a3d7b1898e529396a65c23';

test('a signature from another wallet program identifies its signer, and only for the signed message', () => {
  expect(openWallet(1n).address).toBe('0x7e5f4552091a69125d5dfcb7b8c2659029395bdf');
  expect(signerOf('Some data', signature)).toBe(signer);
  expect(signerOf('Some data', signature.replace(/1c$/, '01'))).toBe(signer);
  expect(signerOf('Some data', signature.replace(/1c$/, '1b'))).not.toBe(signer);
  expect(signerOf('Other data', signature)).not.toBe(signer);
  for (const nonsense of ['', '0x', `${signature}00`, `0x${'0'.repeat(128)}1b`, `0x${'f'.repeat(128)}1b`])
    expect(signerOf('Some data', nonsense)).toBeNull();
});

test('a message signed by a demo wallet identifies that wallet', () => {
  const wallet = openWallet(0x4c0883a69102937d6231471b5dbb6204fe5129617082792ae468d01a3f362318n);
  for (const message of ['Some data', 'Ünïcode\nin two lines'])
    expect(signerOf(message, wallet.signMessage(message))).toBe(signer);
});

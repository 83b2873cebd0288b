/** Games and updates are signed with the same key. The publisher keeps the private key (P-256, as PEM), and builds contain the public one. */
import { createPrivateKey, createPublicKey, generateKeyPairSync, sign, verify } from 'node:crypto';

export type Key = string | Buffer;

export const makeKey = (): string =>
  generateKeyPairSync('ec', { namedCurve: 'P-256' }).privateKey.export({ type: 'pkcs8', format: 'pem' }).toString();

/** Returns whether the bytes are a private key as `makeKey` returns it. */
export function isPrivateKey(key: Key): boolean {
  try {
    return createPrivateKey(key).asymmetricKeyDetails?.namedCurve === 'prime256v1';
  } catch {
    return false;
  }
}

/** Returns the public key in the form that `VITE_PUBLISHER_KEY` needs. */
export const publicKeyOf = (key: Key): string => createPublicKey(key).export({ type: 'spki', format: 'der' }).toString('base64');

const withSubject = (subject: readonly string[], bytes: Uint8Array): Buffer =>
  Buffer.concat([Buffer.from(`${subject.join('\n')}\n`), bytes]);

/** Signs the bytes together with the subject, for example a version and a path. The signature is then not valid for another version or path. */
export const signatureOf = (subject: readonly string[], bytes: Uint8Array, key: Key): string =>
  sign('sha256', withSubject(subject, bytes), { key, dsaEncoding: 'ieee-p1363' }).toString('base64');

export const isSignature = (signature: string, subject: readonly string[], bytes: Uint8Array, key: Key): boolean =>
  verify('sha256', withSubject(subject, bytes), { key: createPublicKey(key), dsaEncoding: 'ieee-p1363' }, Buffer.from(signature, 'base64'));

/** One key signs games and updates. The private one (P-256, as PEM) stays with the publisher; a build carries the public one. */
import { createPublicKey, generateKeyPairSync, sign, verify } from 'node:crypto';

export type Key = string | Buffer;

export const makeKey = (): string =>
  generateKeyPairSync('ec', { namedCurve: 'P-256' }).privateKey.export({ type: 'pkcs8', format: 'pem' }).toString();

/** What `VITE_PUBLISHER_KEY` is set to. */
export const publicKeyOf = (key: Key): string => createPublicKey(key).export({ type: 'spki', format: 'der' }).toString('base64');

const withSubject = (subject: readonly string[], bytes: Uint8Array): Buffer =>
  Buffer.concat([Buffer.from(`${subject.join('\n')}\n`), bytes]);

/** Holds for these bytes only as what `subject` says, line by line. */
export const signatureOf = (subject: readonly string[], bytes: Uint8Array, key: Key): string =>
  sign('sha256', withSubject(subject, bytes), { key, dsaEncoding: 'ieee-p1363' }).toString('base64');

export const isSignature = (signature: string, subject: readonly string[], bytes: Uint8Array, key: Key): boolean =>
  verify('sha256', withSubject(subject, bytes), { key: createPublicKey(key), dsaEncoding: 'ieee-p1363' }, Buffer.from(signature, 'base64'));

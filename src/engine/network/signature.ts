type Bytes = Uint8Array<ArrayBuffer>;

/** Public key of the publisher whose code this build runs (P-256, base64). Without a key, no downloaded code runs. */
const KEY: string = import.meta.env.VITE_PUBLISHER_KEY ?? '';

const decode = (base64: string): Bytes => Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0));

/**
 * Throws unless the publisher has signed these bytes for `subject`. A file that was signed for one game or version can therefore not be used for
 * another.
 */
export async function verify(subject: readonly string[], bytes: Bytes, signature: string): Promise<void> {
  if (!KEY) throw new Error("this build has no publisher's key");
  // `crypto.subtle` exists only on secure pages. A page that was loaded by plain http may itself have been changed on its way.
  if (!crypto.subtle) throw new Error('signatures are checked only on https');
  const ECDSA = { name: 'ECDSA', namedCurve: 'P-256', hash: 'SHA-256' };
  const key = await crypto.subtle.importKey('spki', decode(KEY), ECDSA, false, ['verify']);
  const signed = await new Blob([`${subject.join('\n')}\n`, bytes]).arrayBuffer();
  if (!(await crypto.subtle.verify(ECDSA, key, decode(signature), signed))) throw new Error(`not signed as ${subject.join(': ')}`);
}

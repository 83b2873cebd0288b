import { Watch } from './watch.ts';

export type Bytes = Uint8Array<ArrayBuffer>;

/** Thrown if a file has not arrived, because the connection has failed or the server does not have it. */
export class Unavailable extends Error {}

const failure = (url: string): Error => new Unavailable(`Local request failed: ${url}`);
const silence = (url: string): Error => new Unavailable(`No answer: ${url}`);

/** Loads a whole file. `cache` says whether the browser may use its cached copy. By default, the headers of the server decide this. */
export function request(url: string, cache?: RequestCache): Promise<Bytes> {
  return cache ? collect(stream(url, cache)) : requestPlainly(url);
}

/** Loads a file with XMLHttpRequest, which can also read files that are stored on a phone. For these, the status is 0. */
function requestPlainly(url: string): Promise<Bytes> {
  return new Promise((done, fail) => {
    const xhr = new XMLHttpRequest();
    xhr.open('GET', url);
    xhr.responseType = 'arraybuffer';
    const watch = new Watch(() => {
      fail(silence(url));
      xhr.abort();
    });
    xhr.onprogress = () => watch.progress();
    xhr.onloadend = () => watch.end();
    xhr.onload = () => {
      const { status, response } = xhr;
      if (response && (status === 0 || (status >= 200 && status < 300))) done(new Uint8Array(response));
      else fail(failure(url));
    };
    xhr.onerror = () => fail(failure(url));
    xhr.send();
  });
}

async function collect(stream: ReadableStream<Uint8Array>): Promise<Bytes> {
  const parts: Uint8Array[] = [];
  const reader = stream.getReader();
  for (let part = await reader.read(); !part.done; part = await reader.read()) parts.push(part.value);
  return joined(parts);
}

export function joined(parts: readonly Uint8Array[]): Bytes {
  const bytes = new Uint8Array(parts.reduce((sum, { length }) => sum + length, 0));
  let at = 0;
  for (const part of parts) {
    bytes.set(part, at);
    at += part.length;
  }
  return bytes;
}

/** Loads a file as a stream, so that its first bytes can be used before the last have arrived. */
export function stream(url: string, cache?: RequestCache): ReadableStream<Uint8Array> {
  const stop = new AbortController();
  return new ReadableStream({
    start(tap) {
      const watch = new Watch(() => {
        tap.error(silence(url));
        stop.abort();
      });
      const ask = (cache?: RequestCache) => fetch(url, { cache, signal: stop.signal });
      const pour = async () => {
        // A page that was opened as a file cannot use `fetch` for other files.
        let response = location.protocol === 'file:' ? new Response(await request(url)) : await ask(cache);
        // The browser may have kept this error since a release was being copied to the server.
        if (!response.ok && cache && cache !== 'reload') response = await ask('reload');
        if (!response.ok || !response.body) throw failure(url);
        const reader = response.body.getReader();
        for (let bit = await reader.read(); !bit.done; bit = await reader.read()) {
          watch.progress();
          tap.enqueue(bit.value);
        }
        tap.close();
      };
      void pour()
        // Browsers report a lost connection as a TypeError.
        .catch((error) => tap.error(error instanceof TypeError ? silence(url) : error))
        .finally(() => watch.end());
    },
  });
}

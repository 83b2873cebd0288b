import { Watch } from './watch.ts';

export type Bytes = Uint8Array<ArrayBuffer>;

const failure = (url: string): Error => new Error(`Local request failed: ${url}`);
const silence = (url: string): Error => new Error(`No answer: ${url}`);

/** A whole file. One of the phone has no status; a server's answer must be a good one. */
export function request(url: string): Promise<Bytes> {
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

/** A file bit by bit, as it comes. */
export function stream(url: string, options: RequestInit = {}): ReadableStream<Uint8Array> {
  const stop = new AbortController();
  return new ReadableStream({
    start(tap) {
      const watch = new Watch(() => {
        tap.error(silence(url));
        stop.abort();
      });
      const pour = async () => {
        // Pages that are files themselves cannot read others in bits.
        const response =
          location.protocol === 'file:' ? new Response(await request(url)) : await fetch(url, { ...options, signal: stop.signal });
        if (!response.ok || !response.body) throw failure(url);
        const reader = response.body.getReader();
        for (let bit = await reader.read(); !bit.done; bit = await reader.read()) {
          watch.progress();
          tap.enqueue(bit.value);
        }
        tap.close();
      };
      void pour()
        .catch((error) => tap.error(error))
        .finally(() => watch.end());
    },
  });
}

const failed = (url: string): Error => new Error(`Local request failed: ${url}`);

/** A file of the phone has no status; a server's answer must be a good one. */
function request(url: string): Promise<Uint8Array<ArrayBuffer>> {
  return new Promise((done, fail) => {
    const xhr = new XMLHttpRequest();
    xhr.open('GET', url);
    xhr.responseType = 'arraybuffer';
    xhr.onload = () => {
      const { status, response } = xhr;
      if ((status === 0 || (status >= 200 && status < 300)) && response) done(new Uint8Array(response));
      else fail(failed(url));
    };
    xhr.onerror = () => fail(failed(url));
    xhr.send();
  });
}

/** The one way by which files reach the app. */
export const Files = {
  bytes: (url: string): Promise<Uint8Array<ArrayBuffer>> => request(url),

  async text(url: string): Promise<string> {
    return new TextDecoder().decode(await Files.bytes(url));
  },

  async json(url: string): Promise<unknown> {
    const text = await Files.text(url);
    try {
      return JSON.parse(text);
    } catch {
      throw new Error(`Not JSON: ${url}`);
    }
  },
};

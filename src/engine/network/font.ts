const registered = new Map<string, Promise<void>>();

/** Makes a font family available to texts, once for each file. */
export function loadFont(family: string, url: string): Promise<void> {
  const id = `${family} ${url}`;
  let loading = registered.get(id);
  if (!loading) {
    loading = register(family, url);
    registered.set(id, loading);
    loading.catch(() => registered.delete(id));
  }
  return loading;
}

async function register(family: string, url: string): Promise<void> {
  const font = new FontFace(family, `url("${url}")`);
  await font.load();
  document.fonts.add(font);
}

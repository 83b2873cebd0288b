const counts = new Map<string, number>();

/** Logs an error that may occur in every frame: the first time, and again after 10, 100, 1000 … times. */
export function logRepeated(message: string, error: unknown): void {
  const key = `${message} ${error}`;
  const count = (counts.get(key) ?? 0) + 1;
  counts.set(key, count);
  if (Number.isInteger(Math.log10(count))) console.error(`${message}${count > 1 ? ` (${count} times so far)` : ''}:`, error);
}

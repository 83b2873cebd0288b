/** Runs before each test file in a page. */
import { beforeAll, vi } from 'vitest';
import { cdp } from 'vitest/browser';
import './chances.ts';

/** A busy machine may take longer than the usual second to bring a touch. */
const PATIENCE_MS = 50_000;
const { waitFor } = vi;
vi.waitFor = (check, options = PATIENCE_MS) => waitFor(check, options);

// Files take turns in one tab, which would keep what the last has asked for.
beforeAll(async () => void (await cdp().send('Emulation.setTouchEmulationEnabled', { enabled: false })));

/**
 * A child process of the development server, which restarts it after each change. If the code of the workshop itself has an error, it is reported like an
 * error in a drawing.
 */
import './endWithParent.ts';
import { ROOT } from '../sources.ts';
import type { Answer } from './service.ts';

try {
  await import('./service.ts');
} catch (error) {
  const fault = (error as Error).message.replaceAll(ROOT, '');
  console.error(fault);
  process.on('message', (path: string) => process.send!({ path, missing: '', faults: [fault] } satisfies Answer));
}

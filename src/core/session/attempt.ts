import { ShowMessage } from '@/core/notices';

/** An outside service that doesn't answer must not hold up signing in or out. */
const PATIENCE = 5000;

/** Runs one step of signing in or out. Whatever happens in it, the next one can follow. */
export async function attempt(name: string, step: () => unknown) {
  try {
    await Promise.race([step(), new Promise((done) => setTimeout(done, PATIENCE))]);
  } catch (error) {
    ShowMessage.consoleError(`Step "${name}" failed: ${String(error)}`);
  }
}

import { ShowMessage } from '@/core/notices';

/** An outside service that doesn't answer must not hold up signing in or out. */
const PATIENCE = 5000;

function withPatience(step: unknown) {
  let timer: ReturnType<typeof setTimeout>;
  const enough = new Promise((done) => (timer = setTimeout(done, PATIENCE)));
  return Promise.race([step, enough]).finally(() => clearTimeout(timer));
}

/** Runs one step of signing in or out. Whatever happens in it, the next one can follow. */
export async function attempt(name: string, step: () => unknown) {
  try {
    await withPatience(step());
  } catch (error) {
    ShowMessage.consoleError(`Step "${name}" failed: ${String(error)}`);
  }
}

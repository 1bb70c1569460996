import { createSandbox } from '.';

/** A marketplace on the first free port from `port` on: several runs may go on side by side on one machine. */
export async function onFreePort(port: number, appDir?: string): ReturnType<typeof createSandbox> {
  try {
    return await createSandbox({ port, appDir });
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE' || port > 4900) throw error;
    return onFreePort(port + 20, appDir);
  }
}

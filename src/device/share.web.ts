import { report } from './sandbox';

export async function shareText(message: string): Promise<void> {
  report({ kind: 'service', service: 'device', call: 'shareText', message });
}

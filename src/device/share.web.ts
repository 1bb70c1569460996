import { showNote } from './browserPanel';
import { report } from './sandbox';

export async function shareText(message: string): Promise<string | null | undefined> {
  report({ kind: 'service', service: 'device', call: 'shareText', message });
  showNote(`On a phone you could share this now: ${message}`);
  return '';
}

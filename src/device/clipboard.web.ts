import { report } from './sandbox';

export async function copyText(text: string): Promise<boolean> {
  report({ kind: 'service', service: 'device', call: 'copyText', text });
  return navigator.clipboard.writeText(text).then(
    () => true,
    () => false,
  );
}

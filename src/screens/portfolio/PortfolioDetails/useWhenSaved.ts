import { useSend } from '@/core/hooks';
import { ShowMessage } from '@/core/notices';

/**
 * Holds back what would change an artwork that is still being saved by an editor that was left. Its pictures may take
 * minutes, and until then the app knows only how it was before.
 */
export function useWhenSaved(id: number | undefined) {
  const [, isSaving] = useSend(`artwork ${id}`);
  return (change: () => void) =>
    isSaving ? ShowMessage.message('What you changed before is still being saved.') : change();
}

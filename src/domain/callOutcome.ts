import type { ServerText } from '@/core/records';

const outcomes: Record<string, string> = { failed: 'Failed', busy: 'Rejected', 'no-answer': 'Missed' };

/** How a call ended that nobody took; nothing for any other. */
export const callOutcome = (status: ServerText | undefined): string | undefined => outcomes[status ?? ''];

import { plainMarks } from '@/core/helpers';

/** The server takes plain letters only, and none that could pass for markup. */
export const plainTitle = (title: string) => plainMarks(title).replace(/[^ -~]|[<>\\`]/g, '');

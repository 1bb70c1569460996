import type { useForm } from '@/core/hooks';

import type { Answers } from './rules';

export type RegistrationForm = ReturnType<typeof useForm<Answers>>;

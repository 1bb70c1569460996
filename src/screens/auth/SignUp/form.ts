import type { Form } from '@/core/hooks';

import type { Answers } from './rules';

export type RegistrationForm = Form<Answers>;

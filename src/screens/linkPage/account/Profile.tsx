import { TextField } from '@/widgets/form';

import { track } from '../track';
import type { Page } from '../usePage';

import { about, useAccount } from './useAccount';

export function Profile({ page }: { page: Page }) {
  const { field } = useAccount(page, about, (name) => track.update(`Update ${name}`, page.slug));

  return (
    <>
      <TextField
        label="Profile Name"
        placeholder="Profile Name"
        autoCapitalize="none"
        {...field('profile_name')}
      />
      <TextField label="Bio" placeholder="Bio.." multiline numberOfLines={5} {...field('bio')} />
    </>
  );
}

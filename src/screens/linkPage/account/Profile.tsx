import { TextField } from '@/widgets/form';

import { track } from '../track';

import type { Texts } from './useTexts';

export function Profile({ slug, texts }: { slug: string; texts: Texts }) {
  const field = (name: 'profile_name' | 'bio') =>
    texts.field(name, () => track.update(`Update ${name}`, slug));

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

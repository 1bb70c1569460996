import type { Form } from '@/core/hooks';
import { PictureField, SectionTitle } from '@/widgets/form';

import type { Answers } from './rules';

interface Props {
  form: Form<Answers>;
  isIdLocked: boolean;
}

export const Photos = ({ form, isIdLocked }: Props) => (
  <>
    <SectionTitle
      title="Photo"
      info="Your profile photo and cover photo will appear on your public profile. The proof of ID image will remain completely private, and needs to be a government issued piece of photo ID (e.g. drivers licence). The information is stored securely and is required for security reasons."
    />
    <PictureField
      {...form.pick('profile')}
      label="Profile Photo"
      mandatory
      crop={{ width: 1000, height: 1000, frame: 'circle' }}
      frontCamera
      limit={2}
      once
    />
    <PictureField
      {...form.pick('cover')}
      label="Cover Photo"
      mandatory
      crop={{ width: 1000, height: 500, frame: 'fixed' }}
      limit={2}
      once
    />
    <PictureField
      {...form.pick('idProof')}
      label="ID Proof"
      mandatory
      crop={{ width: 1000, height: 1000, frame: 'free' }}
      cropShotsOnly
      limit={5}
      once
      locked={isIdLocked ? 'Please contact support to update your ID Proof!' : undefined}
    />
  </>
);

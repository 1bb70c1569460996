import { Text } from 'react-native';

import type { Form } from '@/core/hooks';
import { layoutStyles } from '@/core/theme';
import { SectionTitle, TextField } from '@/widgets/form';

import { FacebookGlyph, InstagramGlyph, PersonGlyph } from './glyphs';
import type { Answers } from './rules';

interface Props {
  form: Form<Answers>;
  isDescriptionLocked: boolean;
}

export const PersonalInfo = ({ form, isDescriptionLocked }: Props) => (
  <>
    <SectionTitle title="Personal Info" />
    <TextField
      {...form.text('description')}
      label="Tell us everything about you!"
      mandatory
      info={
        <Text style={layoutStyles.boldTxt}>
          We want to know what inspires you and what you love about creating. No shame in bragging about your
          skills either, as this will feature on your profile!
        </Text>
      }
      placeholder="I am a Melbourne-based artist who works across a multitude of mediums and a range of environments. I’ve been painting and creating since 2009 and have worked in many creative fields such as illustration and graphic artistry. My passion for mural art begun in 2018 and I have been lucky enough to create works of street art across Australia. I love incorporating local flora and fauna into my designs and working on large scale walls."
      multiline
      numberOfLines={5}
      editable={!isDescriptionLocked}
    />
    <TextField
      {...form.text('profile_name')}
      label="Profile Name"
      mandatory
      prefix={<PersonGlyph />}
      autoCapitalize="none"
    />
    <TextField
      {...form.text('insta_link')}
      label="Instagram Link"
      prefix={<InstagramGlyph />}
      forMachines
      autoCapitalize="none"
    />
    <TextField
      {...form.text('facebook_link')}
      label="Facebook Link"
      prefix={<FacebookGlyph />}
      forMachines
      autoCapitalize="none"
    />
  </>
);

import { PhoneField, TextField } from '@/widgets/form';

import { EmailField } from '../EmailField';

import type { RegistrationForm } from './form';
import { Section } from './Section';

export const PersonalInformation = ({ form }: { form: RegistrationForm }) => (
  <Section title="Personal Information" info="Tell us about yourself!">
    <TextField {...form.text('FirstName')} label="First Name" mandatory autoComplete="given-name" />
    <TextField {...form.text('LastName')} label="Last name" mandatory autoComplete="family-name" />
    <PhoneField {...form.pick('phone')} mandatory />
    <EmailField {...form.text('email')} label="Email Address" mandatory />
    <TextField
      {...form.text('password')}
      label="Password"
      mandatory
      secureTextEntry
      autoCapitalize="none"
      autoComplete="new-password"
    />
  </Section>
);

import { StyleSheet, View } from 'react-native';

import type { Form } from '@/core/hooks';
import type { SellerDetails } from '@/core/records';
import { refreshSeller } from '@/core/refresh';
import { VerifyEmail } from '@/screens/auth';
import { MissingAnswer, PhoneField, PlaceField, TextField } from '@/widgets/form';

import { AddressMap } from './AddressMap';
import { Card } from './Card';
import { checklistNames, type Personal } from './rules';

interface Props {
  form: Form<Personal>;
  seller: SellerDetails;
}

export const PersonalInformation = ({ form, seller }: Props) => (
  <Card title="Personal Information">
    <MissingAnswer form={form} names={checklistNames} />
    <TextField
      {...form.text('first_name')}
      label="First Name"
      mandatory
      // Clients know the artist by it. Without one nothing here could be saved.
      editable={seller.is_visible !== 1 || !seller.first_name?.trim()}
      autoComplete="given-name"
    />
    <TextField {...form.text('last_name')} label="Last Name" mandatory autoComplete="family-name" />
    <PhoneField {...form.pick('phone')} mandatory />
    <TextField label="Email" mandatory value={seller.email ?? ''} editable={false} />
    <View style={styles.email}>
      <View>
        <VerifyEmail requestEmailChange getSellerDetails={() => void refreshSeller()} />
      </View>
    </View>
    <PlaceField
      {...form.pick('place')}
      label="Mailing Address"
      mandatory
      tip="Search your address here"
      english="address"
    />
    <AddressMap entry={form.answers.place} seller={seller} />
  </Card>
);

const styles = StyleSheet.create({ email: { alignItems: 'flex-end', marginTop: 8 } });

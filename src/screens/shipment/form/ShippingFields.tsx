import type { Form } from '@/core/hooks';
import type { Shipping } from '@/core/records';
import { AttachmentAction } from '@/screens/attachments';
import { Field, Picker, TextField } from '@/widgets/form';

import { carrierOptions, isOther, type Answers } from './rules';

interface Props {
  form: Form<Answers>;
  parcel: Shipping | undefined;
  setUploading: (running: boolean) => void;
}

/** Who carries the parcel, and how it can be followed. */
export const ShippingFields = ({ form, parcel, setUploading }: Props) => (
  <>
    <Picker
      label="Shipping Carrier"
      mandatory
      placeholder="Please Select Shipping Carrier"
      title="Please Select Shipping Carrier"
      options={carrierOptions(parcel)}
      {...form.pick('carrier')}
    />
    {isOther(form.answers) && (
      <TextField label="Other Shipping Carrier" mandatory {...form.text('otherCarrier')} />
    )}
    <TextField
      label="Tracking Url"
      mandatory
      keyboardType="url"
      autoCapitalize="none"
      {...form.text('tracking_url')}
    />
    <TextField
      label="Tracking Id"
      mandatory
      forMachines
      autoCapitalize="none"
      {...form.text('tracking_id')}
    />
    <TextField label="Comment" multiline numberOfLines={4} {...form.text('notes')} />
    <Field label="Attachments">
      <AttachmentAction
        source="update_shipping_details"
        pathname="/sales"
        getImageList={form.answers.files}
        imageChangeHandler={(files) => form.set({ files })}
        keeping={form.keeping('files')}
        actionButtonDisableHandler={setUploading}
      />
    </Field>
  </>
);

/*
 * Shows the delivery address of a paid job, one fact per filled field, each with its own copy
 * button. The address is stored as JSON in the job and read through a schema before use.
 */
import { View } from 'react-native';

import { readJson, shippingAddress, type ShippingAddress } from '@/core/records';
import { layoutStyles } from '@/core/theme';
import { isShipped } from '@/domain/categories';
import { Fact, Heading } from '@/widgets/project';

import { CopyButton } from '../CopyButton';
import { projectStyles } from '../styles';

import { copyDetailsToClipboard } from './copyDetails';
import type { JobProject } from './project';

/**
 * The order here is the order on screen. The field must be a key of the address, while the label
 * is also what the copy notice and the tracking name: 'area' is copied as 'State'.
 */
const rows: [field: keyof ShippingAddress, label: string, shape: 'half' | 'wide'][] = [
  ['address', 'Address', 'wide'],
  ['apartment', 'Apartment, suite, unit, building, floor etc', 'wide'],
  ['city', 'City', 'half'],
  ['area', 'State', 'half'],
  ['pincode', 'Pin Code', 'half'],
  ['country', 'Country', 'half'],
  ['receiver_mobile', 'Phone Number', 'wide'],
  ['message_description', 'Delivery Notes', 'wide'],
];

export function ShippingDetails({ project: { job, order, paid } }: { project: JobProject }) {
  const address = readJson(shippingAddress, job.shipping_address);
  // All three must hold: money has come in, the address could be read, and the job's category is
  // one that gets shipped.
  if (!paid || !address || !isShipped(job.category_id)) return null;

  return (
    <View style={layoutStyles.mt10}>
      <Heading>Shipping Details</Heading>
      <View style={projectStyles.grid}>
        {rows.map(([field, label, shape]) => {
          const value = address[field];
          if (!value) return null;
          const copy = () => void copyDetailsToClipboard(value, label, order.order_id);
          return (
            <Fact
              key={field}
              shape={shape}
              label={`${label}:`}
              extra={<CopyButton what={label} onPress={copy} />}
            >
              {value}
            </Fact>
          );
        })}
      </View>
    </View>
  );
}

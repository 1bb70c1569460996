import { Text, View } from 'react-native';

import { layoutStyles } from '@/core/theme';
import { isPresent } from '@/domain/orderFacts';
import { readShippingAddress, type ShippingAddress } from '@/domain/project';

import { CopyButton } from '../CopyButton';
import { Fact } from '../Fact';
import { projectStyles } from '../styles';

import { copyDetailsToClipboard } from './copyDetails';
import type { JobProject } from './project';

/** Canvases, portraits and sketches are sent to the client. */
const SHIPPED_CATEGORIES = [40, 52, 53];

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
  const address = readShippingAddress(job.shipping_address);
  if (!paid || !address || !SHIPPED_CATEGORIES.includes(job.category_id ?? 0)) return null;

  return (
    <View style={layoutStyles.mt10}>
      <Text accessibilityRole="header" style={projectStyles.heading}>
        Shipping Details
      </Text>
      <View style={projectStyles.grid}>
        {rows.map(([field, label, shape]) => {
          if (!isPresent(address[field])) return null;
          const value = String(address[field]);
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

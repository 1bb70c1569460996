import { View } from 'react-native';

import { openSupport } from '@/core/helpers';
import type { OrderFlags } from '@/core/records';
import { layoutStyles } from '@/core/theme';

import { Question } from '../question';

import { FlagDates } from './FlagDates';
import { FlagText, type FlagTextProps } from './FlagText';

interface Props extends Omit<FlagTextProps, 'onLeave'> {
  visible: boolean;
  flagModalOff: () => void;
  data: OrderFlags;
}

/** Explains why the marketplace's team has flagged a conversation. */
export function FlagModal({ visible, flagModalOff, data, ...text }: Props) {
  const known = text.flagType !== null && text.flagType !== undefined;
  return (
    <Question
      visible={visible}
      onClose={flagModalOff}
      accessibilityLabel="Flagged conversation"
      style={{ maxHeight: '80%' }}
      stacked
      answers={
        known ? [{ label: 'Contact Support', onPress: openSupport }, { label: 'Close' }] : [{ label: 'Okay' }]
      }
    >
      <View style={layoutStyles.mt20}>
        <FlagDates data={data} flagType={text.flagType} />
      </View>
      <View style={layoutStyles.mb20}>
        <FlagText {...text} onLeave={flagModalOff} />
      </View>
    </Question>
  );
}

import { StyleSheet, Text, View } from 'react-native';

import { capitalised } from '@/core/helpers';
import { useSeller } from '@/core/store';
import { colors, layoutStyles } from '@/core/theme';
import { AmountField, Choices, Slider, TextField } from '@/widgets/form';

import { ownSign, type Answers } from './rules';

interface Props {
  answers: Answers;
  change: (changed: Partial<Answers>) => void;
}

const bases: Answers['pricingBasis'][] = ['metre', 'feet', 'cm', 'inch'];

const units: { value: Answers['unit']; label: string }[] = [
  { value: 'm', label: 'm.' },
  { value: 'ft', label: 'ft.' },
  { value: 'cm', label: 'cm.' },
  { value: 'in', label: 'in.' },
];

const number = { mandatory: true, maxLength: 19 };

export function Inputs({ answers, change }: Props) {
  const sign = useSeller(ownSign);
  return (
    <View style={styles.box}>
      <Choices
        label="How do you price your murals?"
        mandatory
        look="marks"
        options={bases.map((value) => ({ value, label: `${sign} per square ${value}` }))}
        value={answers.pricingBasis}
        onChange={(pricingBasis) => change({ pricingBasis })}
      />
      <AmountField
        {...number}
        prefix={sign}
        label={`Your Price/Sq ${answers.pricingBasis}`}
        accessibilityLabel={`Your Price/Sq ${answers.pricingBasis} in ${sign}`}
        placeholder="0"
        value={answers.basisPrice}
        onChangeText={(basisPrice) => change({ basisPrice })}
      />
      <Text accessibilityRole="header" style={styles.dimensions}>
        Enter dimensions
      </Text>
      <View style={styles.sizes}>
        {(['height', 'width'] as const).map((side) => (
          <View key={side} style={styles.size}>
            <TextField
              {...number}
              inputMode="decimal"
              label={capitalised(side)}
              value={answers[side]}
              onChangeText={(size) => change({ [side]: size })}
            />
          </View>
        ))}
      </View>
      <View style={styles.units}>
        <Choices
          accessibilityLabel="Unit"
          look="smallAmounts"
          options={units}
          value={answers.unit}
          onChange={(unit) => change({ unit })}
        />
      </View>
      <Slider
        label="What percentage of the area will be painted?"
        min={10}
        max={100}
        step={10}
        format={(percent) => `${percent}%`}
        value={answers.coverageArea}
        onChange={(coverageArea) => change({ coverageArea })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    paddingHorizontal: 15,
    paddingBottom: 15,
    marginTop: 10,
    borderWidth: 1,
    borderColor: colors.bgPrimary,
    borderRadius: 10,
  },
  dimensions: { ...layoutStyles.primaryBoldText, marginTop: 25 },
  sizes: { flexDirection: 'row', gap: 15 },
  size: { flex: 1 },
  units: { marginTop: 15 },
});

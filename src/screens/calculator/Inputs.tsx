import { StyleSheet, Text, View } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';
import { AmountField, Choices, Slider } from '@/widgets/form';

import type { Answers } from './rules';

interface Props {
  answers: Answers;
  change: (changed: Partial<Answers>) => void;
}

const bases: { value: Answers['pricingBasis']; label: string }[] = [
  { value: 'metre', label: '$ per square metre' },
  { value: 'feet', label: '$ per square feet' },
  { value: 'cm', label: '$ per square cm' },
  { value: 'inch', label: '$ per square inch' },
];

const units: { value: Answers['unit']; label: string }[] = [
  { value: 'm', label: 'm.' },
  { value: 'ft', label: 'ft.' },
  { value: 'cm', label: 'cm.' },
  { value: 'in', label: 'in.' },
];

// What is typed is a plain number; the sign of the seller's own currency would mislead.
const number = { prefix: '', mandatory: true, maxLength: 19 };

export const Inputs = ({ answers, change }: Props) => (
  <View style={styles.box}>
    <Choices
      label="How do you price your murals?"
      mandatory
      look="marks"
      options={bases}
      value={answers.pricingBasis}
      onChange={(pricingBasis) => change({ pricingBasis })}
    />
    <AmountField
      {...number}
      label={`Your Price/Sq ${answers.pricingBasis}`}
      placeholder="0"
      value={answers.basisPrice}
      onChangeText={(basisPrice) => change({ basisPrice })}
    />
    <Text accessibilityRole="header" style={styles.dimensions}>
      Enter dimensions
    </Text>
    <View style={styles.sizes}>
      <View style={styles.size}>
        <AmountField
          {...number}
          isSize
          label="Height"
          value={answers.height}
          onChangeText={(height) => change({ height })}
        />
      </View>
      <View style={styles.size}>
        <AmountField
          {...number}
          isSize
          label="Width"
          value={answers.width}
          onChangeText={(width) => change({ width })}
        />
      </View>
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

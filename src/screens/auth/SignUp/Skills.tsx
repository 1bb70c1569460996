import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ServiceCategory } from '@/core/records';
import { DownIcon } from '@/icons';
import { BusyButton } from '@/widgets';
import { Ticks } from '@/widgets/form';

import type { RegistrationForm } from './form';
import { featuredOf } from './rules';
import { Section } from './Section';

interface Props {
  form: RegistrationForm;
  categories: ServiceCategory[];
}

export function Skills({ form, categories }: Props) {
  const [showAllSkills, setShowAllSkills] = useState(false);
  const listed = showAllSkills ? categories : featuredOf(categories);

  return (
    <Section title="List Your Skills" mandatory info="We know you've got plenty!">
      <View style={styles.skills}>
        <Ticks
          {...form.pick('skills')}
          options={listed.map(({ category_id, category_name }) => ({
            value: category_id,
            label: category_name,
          }))}
        />
      </View>
      <BusyButton
        label={showAllSkills ? 'Show less' : 'Show More'}
        variant="btnUnderLine"
        icon={
          <View style={[styles.chevron, showAllSkills && styles.up]}>
            <DownIcon width={10} height={16} />
          </View>
        }
        onPress={() => setShowAllSkills(!showAllSkills)}
      />
    </Section>
  );
}

const styles = StyleSheet.create({
  skills: { marginTop: 20 },
  chevron: { marginRight: 12 },
  up: { transform: [{ rotate: '180deg' }] },
});

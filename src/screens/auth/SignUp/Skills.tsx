import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ServiceCategory } from '@/core/records';
import { ShowMore } from '@/widgets';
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
      <ShowMore open={showAllSkills} onPress={() => setShowAllSkills(!showAllSkills)} />
    </Section>
  );
}

const styles = StyleSheet.create({ skills: { marginTop: 20 } });

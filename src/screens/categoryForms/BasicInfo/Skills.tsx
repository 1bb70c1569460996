import { useRef, useState } from 'react';
import { View } from 'react-native';

import { ShowMessage } from '@/core/notices';
import type { ServiceCategory } from '@/core/records';
import { ShowMore } from '@/widgets';
import { SectionTitle, Ticks } from '@/widgets/form';
import { useScrollTo } from '@/widgets/useScrollTo';

import { isMural, withSkills } from './rules';

interface Props {
  categories: ServiceCategory[];
  value: string[];
  onChange: (skills: string[]) => void;
  /** Murals are added and removed by the support. */
  isMuralLocked: boolean;
}

export function Skills({ categories, value, onChange, isMuralLocked }: Props) {
  const [showAllSkills, setShowAllSkills] = useState(false);
  const section = useRef<View>(null);
  const scrollTo = useScrollTo();

  const listed = categories.filter(
    ({ category_id }) => showAllSkills || !value.length || value.includes(String(category_id)),
  );

  function change(next: string[]) {
    if (isMuralLocked && value.some(isMural) !== next.some(isMural)) {
      const wish = next.some(isMural) ? 'add' : 'remove';
      return ShowMessage.message(`Please contact support to ${wish} Mural`);
    }
    // What was just unticked stays in view.
    if (!next.length) setShowAllSkills(true);
    onChange(withSkills(value, next));
  }

  function toggleMoreSkills() {
    setShowAllSkills(!showAllSkills);
    if (showAllSkills) scrollTo(section.current);
  }

  return (
    <View ref={section}>
      <SectionTitle title="Skills" mandatory />
      <Ticks
        label="We know you’ve got plenty!"
        options={listed.map(({ category_id, category_name }) => ({
          value: String(category_id),
          label: category_name,
        }))}
        value={value}
        onChange={change}
        error={value.length ? undefined : 'Please select your skills!'}
      />
      {value.length > 0 && <ShowMore open={showAllSkills} onPress={toggleMoreSkills} />}
    </View>
  );
}

import { View } from 'react-native';

import { layoutStyles } from '@/core/theme';

import { StepAcross } from './StepAcross';
import { StepDown } from './StepDown';
import type { TrackedStep } from './StepMark';

interface Props {
  steps: TrackedStep[];
  /** Side by side, each judged by itself; else below each other, as a way from one to the next. */
  across?: boolean;
}

/** How far something has come, with the day of each step. */
export const StepTracker = ({ steps, across = false }: Props) => (
  <View style={across && layoutStyles.customFlexRow}>
    {steps.map((step, place) =>
      across ? (
        <StepAcross key={step.label} step={step} isFirst={place === 0} isLast={place === steps.length - 1} />
      ) : (
        <StepDown key={step.label} step={step} next={steps[place + 1]} />
      ),
    )}
  </View>
);

import { Choices } from '@/widgets/form';

import { answerGst } from '../rules/changes';

import type { Change } from './form';

const radioButton = [
  { value: true, label: 'Yes' },
  { value: false, label: 'No' },
];

interface Props {
  isGstRegistered: boolean;
  change: Change;
  disabled: boolean;
}

export const GstQuestion = ({ isGstRegistered, change, disabled }: Props) => (
  <Choices
    label="Are you GST registered ?"
    look="marks"
    options={radioButton}
    value={isGstRegistered}
    onChange={(answer) => change((now, terms) => answerGst(now, answer, terms))}
    disabled={disabled}
  />
);

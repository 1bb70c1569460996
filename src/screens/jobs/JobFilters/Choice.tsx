import { FilterRow } from './FilterRow';

interface Props<Value extends string> {
  options: readonly (readonly [value: Value, label: string])[];
  chosen: string;
  onChoose: (value: Value) => void;
}

export const Choice = <Value extends string>({ options, chosen, onChoose }: Props<Value>) =>
  options.map(([value, label]) => (
    <FilterRow
      key={value}
      label={label}
      role="radio"
      isChosen={value === chosen}
      onPress={() => onChoose(value)}
    />
  ));

import { Field, type FieldProps } from './Field';
import type { Scale } from './sliding';
import { Track } from './Track';

interface Base extends FieldProps, Partial<Scale> {
  /** How a value reads above its thumb: `(km) => `${km} KM``. */
  format?: (value: number) => string;
  /** False where the form itself says the values, for long ones that would cover each other. */
  showsValues?: boolean;
  disabled?: boolean;
}

interface Props extends Base {
  /** A number, also when the server gives it as text. */
  value: number | string | null | undefined;
  onChange: (value: number) => void;
}

interface RangeProps extends Base {
  value: readonly [low: number, high: number];
  onChange: (value: [low: number, high: number]) => void;
}

const split = ({
  label,
  mandatory,
  info,
  error,
  min = 0,
  max = 100,
  step = 1,
  format = String,
  showsValues = true,
  disabled,
}: Base) => ({
  field: { label, mandatory, info, error },
  track: { min, max, step, format, showsValues, disabled },
});

export function Slider({ value, onChange, ...props }: Props) {
  const { field, track } = split(props);
  return (
    <Field {...field}>
      <Track
        {...track}
        values={[Number(value) || track.min]}
        names={[field.label ?? 'Value']}
        onChange={([next]) => onChange(next)}
      />
    </Field>
  );
}

/** With two thumbs, for all from the lowest to the highest. */
export function RangeSlider({ value, onChange, ...props }: RangeProps) {
  const { field, track } = split(props);
  return (
    <Field {...field}>
      <Track
        {...track}
        values={value}
        names={['Lowest', 'Highest']}
        onChange={([low, high]) => onChange([low, high])}
      />
    </Field>
  );
}

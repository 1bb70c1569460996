import { formatDate } from '@/core/dates';
import type { ScanEvent, ServerText } from '@/core/records';

const stages = [
  { label: 'From', codes: ['OC', 'IP'] },
  { label: 'We Have Your Package', codes: ['PU'] },
  { label: 'On The Way', codes: ['AR', 'IT', 'CC', 'AF', 'DP', 'AO', 'RR', 'HA'], newestCounts: true },
  { label: 'Out for Delivery', codes: ['OD'] },
  { label: 'Delivered', codes: ['DL', 'HP'] },
] as const;

export type StageLabel = (typeof stages)[number]['label'];

export interface Step {
  label: StageLabel;
  /** The scan that stands for the step, once there is one. */
  scan: ScanEvent | undefined;
  /** The parcel is here, as far as the scans tell: the next step has none. */
  active: boolean;
  place: string;
}

const joined = (...parts: (ServerText | undefined)[]) => parts.filter(Boolean).join(', ');

export function stepsOf(newestFirst: ScanEvent[]) {
  const scans = stages.map(({ codes, ...stage }) => {
    const own = newestFirst.filter(({ eventType }) => (codes as readonly unknown[]).includes(eventType));
    return 'newestCounts' in stage ? own[0] : own.at(-1);
  });
  const progress = scans.filter(Boolean).length * 20;

  const steps = stages.map(({ label }, index): Step => {
    const scan = scans[index];
    const active = scan !== undefined && !scans[index + 1];
    // A scan without a city is told by where the parcel was picked up.
    const { city, countryName } = (scan?.scanLocation?.city ? scan : scans[1])?.scanLocation ?? {};
    return {
      label,
      scan,
      active,
      place: active || (scan && progress === 100) ? joined(city, countryName) : '',
    };
  });
  return { steps, progress };
}

interface Day {
  name: string;
  events: ScanEvent[];
}

/** The oldest scan first. Days are the phone's, as are the times below them. */
export function groupByDayFormatted(newestFirst: ScanEvent[]): Day[] {
  const days = new Map<string, ScanEvent[]>();
  for (const event of [...newestFirst].reverse()) {
    const name = formatDate(event.date, 'dddd, DD-MM-YYYY');
    days.set(name, [...(days.get(name) ?? []), event]);
  }
  return [...days].map(([name, events]) => ({ name, events }));
}

export const scanPlace = ({ scanLocation }: ScanEvent) =>
  scanLocation?.city ? joined(scanLocation.city, scanLocation.countryCode) : '';

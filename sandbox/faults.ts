export interface Fault {
  operation: string;
  /** How many replies it spoils; one unless told otherwise. */
  times?: number;
  status?: number;
  body?: unknown;
  delayMs?: number;
  /** The right answer, with its figures as texts and texts of digits as numbers. */
  retyped?: boolean;
  /** The connection breaks before any reply: before anything was done, or with only the answer lost. */
  drop?: boolean | 'answer';
}

/** Faults ordered for the next replies of an operation, first come, first served. */
export function createFaults() {
  let waiting: Fault[] = [];
  return {
    add: (fault: Fault) => void waiting.push({ times: 1, ...fault }),
    take(operation: string): Fault | undefined {
      const fault = waiting.find((each) => each.operation === operation);
      if (fault && --fault.times! <= 0) waiting = waiting.filter((each) => each !== fault);
      return fault;
    },
    read: () => waiting,
    clear: () => void (waiting = []),
  };
}

export type Faults = ReturnType<typeof createFaults>;

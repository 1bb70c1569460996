/*
 * Keeps the texts for each tier, tied to the server's packages by role. `cardsFor` looks up the
 * entry for a package and `TierCard` prints its two lists.
 */
import { SubscriptionRole } from '@/domain/tiers';

/** What a tier asks of an artist and gives them. The names come with the server's packages. */
export interface MembershipTier {
  /** As in the package; Gold has none. */
  role: number | null;
  /**
   * Within one list each line must be different, because `Points` uses the text as key.
   */
  requirements: string[];
  /**
   * `benefitsFor` finds the lines that depend on murals by the exact substring "Off-platform".
   * Spelling it otherwise, even with a capital P, would show the line to everybody.
   */
  benefits: string[];
}

const ACTIVE = 'Be an active artist';
const NO_FLAGS = 'No open red flags';
const NOTHING_OLD = 'No incomplete jobs which are older than 90 days';
const WINS = 'Winning 25% or more for Jobs that go Off-Platform (phone calls, emails, and site visits).';
const EARNINGS = 'Earn Over $3K on the Quellary Platform';
const NO_FEE = 'No monthly fee';

/**
 * The order of entries has no effect on the screen, as the cards follow the packages. A package
 * whose role has no entry gets no card, which is why pay as you go is listed even with empty
 * lists.
 */
export const membershipTiers: MembershipTier[] = [
  {
    role: null,
    requirements: [
      ACTIVE,
      'Complete 5 jobs',
      'Booked minimum one project in the last 6 months',
      NOTHING_OLD,
      NO_FLAGS,
      'Average response rate of less than 24 hours',
      'Overall ratings of 4 and above',
      WINS,
      EARNINGS,
    ],
    benefits: [
      'Priority Access of 24 hours to High-Value jobs',
      'Higher ranking and visibility to our clients',
      'Top Artist Badge',
      'Priority support',
      'Off-platform limit counter - 2',
      NO_FEE,
    ],
  },
  {
    role: SubscriptionRole.silver,
    requirements: [
      ACTIVE,
      'Have completed 3 jobs with full payment',
      NO_FLAGS,
      NOTHING_OLD,
      'Overall ratings of 3 & above',
      WINS,
      EARNINGS,
    ],
    benefits: [
      'Profile visible to our clients',
      'Access to open jobs',
      'Access to high value jobs',
      'Off-platform limit counter - 1',
      NO_FEE,
    ],
  },
  {
    role: SubscriptionRole.green,
    requirements: [ACTIVE, NO_FLAGS],
    benefits: [
      'Access to open jobs (except high value)',
      'Access to client invitations on jobs',
      'Off-platform limit counter - 1',
      NO_FEE,
    ],
  },
  { role: SubscriptionRole.payAsYouGo, requirements: [], benefits: [] },
];

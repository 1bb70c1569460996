import {
  meetingHosts,
  offPlatformWords,
  projectAddresses,
  projectHosts,
  workingAddresses,
  workingHosts,
} from './lists';
import { wholeWords } from './words';

/** What one place in the app lets a seller write. */
export interface Rules {
  /** An address with one of these pieces in it may be written. */
  allowed: readonly string[];
  /** So may one at these hosts, whose short names other addresses hold, too. */
  allowedHosts?: readonly string[];
  /** These may too, but they lead off the platform all the same. */
  leadingAway?: readonly string[];
  /** E-mail addresses with one of these pieces are never reported as such. */
  ownMail?: readonly string[];
  /** The address with which the seller signs in may never be written. */
  accountEmail?: boolean;
  phoneNumbers?: 'anywhere' | 'outside allowed links';
  words?: RegExp;
}

/** Messages of an order. */
export const conversationRules: Rules = {
  allowed: projectAddresses,
  allowedHosts: projectHosts,
  leadingAway: meetingHosts,
  ownMail: ['quellary', 'tessaro', 'wescover'],
  accountEmail: true,
  phoneNumbers: 'outside allowed links',
  words: wholeWords(offPlatformWords),
};

/** The first message to the client of an open job. */
export const jobAnswerRules: Rules = {
  allowed: workingAddresses,
  allowedHosts: workingHosts,
  accountEmail: true,
  phoneNumbers: 'anywhere',
  words: wholeWords(offPlatformWords),
};

/** What everybody reads while the seller is away. */
export const announcementRules: Rules = {
  allowed: ['quellary', 'tessaro'],
  phoneNumbers: 'anywhere',
  // "zoom us" is read as the host that it names.
  words: wholeWords(offPlatformWords, { anyForDot: true }),
};

/** What the seller says of themselves on their public page. */
export const profileRules: Rules = { allowed: ['quellary'] };

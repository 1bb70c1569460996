/*
 * Renders the common questions about memberships as one `Accordian` each, with the answer as its
 * text.
 */
import { Text } from 'react-native';

import { layoutStyles } from '@/core/theme';
import { Accordian } from '@/widgets';

/**
 * Titles are also the React keys, so no two may be equal. An answer is a single string in the end:
 * the list of benefits is joined with line breaks, so one `Text` can show it.
 */
const questions = [
  {
    title: 'How do I track my progress to achieve next membership?',
    answer:
      'Press the "Track" button in the details of a membership. It shows how far along you are and which tasks remain.',
  },
  {
    title: 'What are the benefits of reaching Silver Membership?',
    answer: [
      'Your profile is visible to clients',
      'Access to open jobs',
      'Access to high-value jobs',
      'A commission of 20%',
      'A quiet off-platform limit counter of 1',
    ].join('\n'),
  },
  {
    title: "How do I know when I've reached Silver Membership?",
    answer:
      'The app shows your new membership in its top bar, typically with a pop-up message or a change of the membership indicator.',
  },
];

export const SubscriptionFAQ = () =>
  questions.map(({ title, answer }) => (
    <Accordian key={title} title={title} data={<Text style={layoutStyles.regularTxtSmall}>{answer}</Text>} />
  ));

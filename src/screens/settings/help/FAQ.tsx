/*
 * Lists the entries of faqContent as accordions, in the order they have there.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { MixPanelTrack } from '@/core/analytics';
import { Accordian, ScrollPage } from '@/widgets';

import { faqContent } from './faqContent';

export function FAQ() {
  // Runs on mount alone, so later renders don't count as further visits.
  useEffect(() => MixPanelTrack.help('faq'), []);

  return (
    <ScrollPage contentContainerStyle={styles.content}>
      {faqContent.map(({ key, title, data }) => (
        <Accordian key={key} title={title} data={data} />
      ))}
    </ScrollPage>
  );
}

const styles = StyleSheet.create({
  content: { padding: '5%' },
});

import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { MixPanelTrack } from '@/core/analytics';
import { colors } from '@/core/theme';
import { Accordian } from '@/widgets';

import { faqContent } from './faqContent';

export function FAQ() {
  useEffect(() => MixPanelTrack.help('faq'), []);

  return (
    <ScrollView bounces={false} style={styles.page} contentContainerStyle={styles.content}>
      {faqContent.map(({ key, title, data }) => (
        <Accordian key={key} title={title} data={data} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { padding: '5%' },
});

import { StyleSheet, Text, View } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';
import { text } from '@/core/theme/text';

import { ArticleLink } from '../help/ArticleLink';

const articles = {
  'Steps to add email to Whitelist in Gmail':
    '7257178-how-to-white-list-emails-in-gmail-or-not-miss-important-quellary-email-notifications',
  'Steps to add email to Whitelist in Yahoo':
    '7267010-how-to-whitelist-in-yahoo-or-not-miss-important-quellary-email-notifications',
  'Steps to add email to Whitelist in Outlook':
    '7257338-how-to-whitelist-in-outlook-com-or-not-miss-important-quellary-email-notifications',
};

export const WhitelistHelp = () => (
  <View style={styles.box}>
    <Text accessibilityRole="header" style={layoutStyles.primaryBoldText}>
      How to Add an Email to the Whitelist to Avoid Missing Any Important Updates?
    </Text>
    <Text style={layoutStyles.regularTxtSmall}>
      This step-by-step guide will explain how to add an email to the whitelist in Your Mail, ensuring that
      emails from specific senders are never marked as spam and always reach your inbox.
    </Text>
    {Object.entries(articles).map(([title, article]) => (
      <Text key={article} style={styles.link}>
        • <ArticleLink label={title} title={title} article={article} style={styles.link} />
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  box: { gap: 10, padding: 15, marginTop: 30, borderRadius: 10, backgroundColor: colors.bgQuinary },
  link: text('bodyMedium', 'paraSizeThree', 'cerulean'),
});

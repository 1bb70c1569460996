import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { layoutStyles } from '@/core/theme';
import { Pressable } from '@/widgets';

const TEXT =
  'We have built a simple version of Link in bio tool which is available to our artists only. One link to help you drive your customers to your website or anywhere else. Our tool is basic with not much fluff. It is FREE for our artists.';

export function Explanation() {
  const [isOpen, setOpen] = useState(false);

  return (
    <>
      <Text numberOfLines={isOpen ? undefined : 2} style={styles.text}>
        {TEXT}
      </Text>
      <Pressable accessibilityRole="button" onPress={() => setOpen(!isOpen)} style={styles.control}>
        <Text style={styles.more}>{isOpen ? 'Read less' : 'Read more'}</Text>
      </Pressable>
    </>
  );
}

const styles = StyleSheet.create({
  text: { ...layoutStyles.regularTxt, marginBottom: 4 },
  control: { alignSelf: 'flex-start' },
  more: { ...layoutStyles.primaryBoldText, textDecorationLine: 'underline' },
});

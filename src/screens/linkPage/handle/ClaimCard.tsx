import { useState } from 'react';
import { Text, View } from 'react-native';

import { BusyButton } from '@/widgets';

import { styles } from '../styles';
import type { Page } from '../usePage';

import { HandleField } from './HandleField';
import { useHandle } from './useHandle';

export function ClaimCard({ page }: { page: Page }) {
  const [typed, setTyped] = useState('');
  const [save, busy] = useHandle(page);

  return (
    <>
      <Text accessibilityRole="header" style={styles.title}>
        Claim your handle now
      </Text>
      <View style={styles.card}>
        <HandleField value={typed} onChangeText={setTyped} />
        <BusyButton label="Submit" busy={busy} onPress={() => save(typed)} style={styles.last} />
      </View>
    </>
  );
}

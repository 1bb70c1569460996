import { Text, View } from 'react-native';

import { BusyButton, Held } from '@/widgets';
import { NotSaved } from '@/widgets/form';

import { styles } from '../styles';
import type { Page } from '../usePage';

import { HandleField } from './HandleField';
import { useHandle } from './useHandle';

export function ClaimCard({ page }: { page: Page }) {
  const { form, save, busy } = useHandle(page);

  return (
    <>
      <Text accessibilityRole="header" style={styles.title}>
        Claim your handle now
      </Text>
      <View style={styles.card}>
        <NotSaved form={form} />
        <Held when={busy}>
          <HandleField {...form.text('handle')} />
        </Held>
        <BusyButton label="Submit" busy={busy} onPress={save} style={styles.last} />
      </View>
    </>
  );
}

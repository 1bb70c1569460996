/*
 * Lets the seller in the store switch vacation mode on or off, and shows the history of earlier
 * changes underneath. The form depends on the seller alone, while the history has its own request,
 * so the form stays usable while that request runs or after it failed.
 */
import { StyleSheet, Text } from 'react-native';

import { ApiCall, rowsOf } from '@/core/api';
import { useLoad, useRecords, useSend } from '@/core/hooks';
import { useSeller } from '@/core/store';
import { layoutStyles } from '@/core/theme';
import { NotKnown, NotThere, PageHeading, ScreenScroll } from '@/widgets';

import { Section } from '../Section';

import { History } from './History';
import { ProfileVisibilityLoader } from './ProfileVisibilityLoader';
import { VacationModeForm } from './VacationModeForm';

export function ProfileVisibility() {
  const seller = useSeller();
  // Its state goes to NotThere when the store has no seller to fill the form with.
  const record = useRecords('seller');
  // Each change adds to the history, also one that was still on its way when the screen was left.
  const [, isSaving] = useSend('vacation mode');
  // The request is held back while a vacation mode change is being sent, so that the list isn't
  // read halfway through a save.
  const logs = useLoad(async () => rowsOf(await ApiCall.getActiveInactiveLogs()), { when: !isSaving });

  if (!seller) return <NotThere {...record} />;
  return (
    <ScreenScroll showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <PageHeading>Vacation Mode</PageHeading>
      <Text style={layoutStyles.regularTxtSmall}>
        You can use the form below to turn off/on your profile from being on vacation mode to Quellary
        clients.
      </Text>
      <VacationModeForm seller={seller} />
      {logs.state === 'loading' && <ProfileVisibilityLoader />}
      {(logs.state === 'failed' || logs.state === 'there') && (
        <Section title="Profile Visibility History">
          {logs.data ? <History changes={logs.data} /> : <NotKnown {...logs} inPage />}
        </Section>
      )}
    </ScreenScroll>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: '5%', paddingTop: 10, paddingBottom: 30 },
});

import { useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';
import { BusyButton, PageHeading } from '@/widgets';

import { DeleteAccountModal } from './DeleteAccountModal';
import { trackDeletion } from './track';

export function DeleteAccount() {
  const [showDeleteAccountModal, setShowDeleteAccountModal] = useState(false);

  function begin() {
    setShowDeleteAccountModal(true);
    trackDeletion('Start');
  }

  return (
    <ScrollView bounces={false} style={styles.page} contentContainerStyle={styles.content}>
      <PageHeading>Delete Account</PageHeading>
      <Text style={layoutStyles.regularTxt}>Your account will be permanently deleted from the Quellary.</Text>
      <BusyButton label="Delete Account" variant="btnTernary" onPress={begin} style={styles.button} />
      {showDeleteAccountModal && <DeleteAccountModal onClose={() => setShowDeleteAccountModal(false)} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { paddingHorizontal: '5%', paddingTop: 10, paddingBottom: 30 },
  // Half of a narrow phone would break the label.
  button: { width: '50%', minWidth: 170 },
});

import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { layoutStyles } from '@/core/theme';
import { BusyButton, PageHeading, ScrollPage } from '@/widgets';

import { DeleteAccountModal } from './DeleteAccountModal';
import { trackDeletion } from './track';

export function DeleteAccount() {
  const [showDeleteAccountModal, setShowDeleteAccountModal] = useState(false);

  function begin() {
    setShowDeleteAccountModal(true);
    trackDeletion('Start');
  }

  return (
    <ScrollPage contentContainerStyle={styles.content}>
      <PageHeading>Delete Account</PageHeading>
      <Text style={layoutStyles.regularTxt}>Your account will be permanently deleted from the Quellary.</Text>
      <BusyButton label="Delete Account" variant="btnTernary" onPress={begin} style={styles.button} />
      {showDeleteAccountModal && <DeleteAccountModal onClose={() => setShowDeleteAccountModal(false)} />}
    </ScrollPage>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: '5%', paddingTop: 10, paddingBottom: 30 },
  // Half of a narrow phone would break the label.
  button: { width: '50%', minWidth: 170 },
});

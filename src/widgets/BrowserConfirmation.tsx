import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { buttonStyles } from '@/core/theme';

import { BusyButton } from './BusyButton';
import { ModalCard } from './ModalCard';

interface Props {
  /** Read when the widget is created: key it by this flag. */
  visibility?: boolean;
  /** Gets "nothing", or `txt` and `url` when the seller goes on. Hiding the widget is up to the caller. */
  update: (action: string | undefined, url?: string) => void;
  txt?: string;
  /** What lies outside the app. */
  txtToShow?: string;
  url?: string;
}

/** Asks before the app sends the seller somewhere else. */
export function BrowserConfirmation({ visibility = false, update, txt, txtToShow, url = '' }: Props) {
  const [visible] = useState(visibility);
  const cancel = () => update('nothing');

  return (
    <ModalCard
      visible={visible}
      onClose={cancel}
      title={`This action will take you outside the app${txtToShow ? ` to ${txtToShow}` : ''}`}
    >
      <View style={styles.buttons}>
        <BusyButton
          label="Cancel"
          variant="btnSecondary"
          onPress={cancel}
          style={buttonStyles.modalHalfbtn}
        />
        <BusyButton label="Continue" onPress={() => update(txt, url)} style={buttonStyles.modalHalfbtn} />
      </View>
    </ModalCard>
  );
}

const styles = StyleSheet.create({ buttons: { flexDirection: 'row' } });

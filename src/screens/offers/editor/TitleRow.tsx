import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { ShowMessage } from '@/core/notices';
import { colors, layoutStyles } from '@/core/theme';
import { Heading, type DocumentForm, type Opening } from '@/screens/documents';
import { useOpenOrder } from '@/screens/openOrder';
import { Pressable } from '@/widgets';

import { offerId } from '../counts';

import { FILL_IN } from './rules/saving';
import type { Listed, OfferTerms } from './rules/terms';
import { SaveNameModal } from './SaveNameModal';

interface Props {
  form: DocumentForm<OfferTerms>;
  opening: Opening<Listed, OfferTerms>;
  onNameSaved: () => void;
}

/** Which offer it is, and to whom it goes. */
export function TitleRow({ form, opening, onNameSaved }: Props) {
  const { to } = form.written;
  const { edited, number } = opening.terms;
  const [showSaveNameModal, setShowSaveNameModal] = useState(false);
  const { refetchDocuments } = useOpenOrder();
  const isChanged = to.trim() !== (edited?.offer_to ?? '').trim();

  function saveName() {
    if (to.trim()) setShowSaveNameModal(true);
    else ShowMessage.message(FILL_IN);
  }

  return (
    <>
      <Heading
        title={`Offer : ${offerId(opening.records.order.order_id, number)}`}
        to={to}
        placeholder="Name to be mentioned in invoice"
        change={form.change}
      >
        {edited && (
          <Pressable accessibilityRole="button" disabled={!isChanged} onPress={saveName} style={styles.name}>
            <Text style={[layoutStyles.regularTxtExtraSmall, isChanged ? styles.save : styles.edit]}>
              {isChanged ? 'Save' : 'Edit'} Name
            </Text>
          </Pressable>
        )}
      </Heading>
      {edited && (
        <SaveNameModal
          visible={showSaveNameModal}
          offerTo={to.trim()}
          form={form}
          opening={opening}
          onClose={() => setShowSaveNameModal(false)}
          onSaved={() => {
            setShowSaveNameModal(false);
            void refetchDocuments();
            onNameSaved();
          }}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  name: { alignSelf: 'flex-end', paddingVertical: 4 },
  edit: { color: colors.bgSecondary },
  save: { color: colors.cerulean },
});

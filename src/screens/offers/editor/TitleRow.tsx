import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';
import { Heading, type Written } from '@/screens/documents';
import { Pressable } from '@/widgets';

import { offerId } from '../counts';
import { useOfferList } from '../useOfferList';

import type { OfferTerms } from './rules/terms';
import { SaveNameModal } from './SaveNameModal';
import type { OfferForm } from './useOfferForm';

const isSameButName = (one: Written, other: Written) =>
  JSON.stringify({ ...one, to: '' }) === JSON.stringify({ ...other, to: '' });

interface Props extends OfferForm {
  orderId: number;
  terms: OfferTerms;
  /** Not called while anything else is unsaved. */
  onNameSaved: () => void;
}

/** Which offer it is, and to whom it goes. */
export function TitleRow({ written, opened, change, orderId, terms, onNameSaved }: Props) {
  const { edited, number } = terms;
  const [showSaveNameModal, setShowSaveNameModal] = useState(false);
  const refetchOfferList = useOfferList();
  const isChanged = written.to.trim() !== (edited?.offer_to ?? '');

  return (
    <>
      <Heading
        title={`Offer : ${offerId(orderId, number)}`}
        to={written.to}
        placeholder="Name to be mentioned in invoice"
        change={change}
      >
        {edited && (
          <Pressable
            accessibilityRole="button"
            disabled={!isChanged}
            onPress={() => setShowSaveNameModal(true)}
            style={styles.name}
          >
            <Text style={[layoutStyles.regularTxtExtraSmall, isChanged ? styles.save : styles.edit]}>
              {isChanged ? 'Save' : 'Edit'} Name
            </Text>
          </Pressable>
        )}
      </Heading>
      {edited && (
        <SaveNameModal
          visible={showSaveNameModal}
          offerTo={written.to}
          offerData={edited}
          onClose={() => setShowSaveNameModal(false)}
          onSaved={() => {
            setShowSaveNameModal(false);
            void refetchOfferList();
            if (isSameButName(written, opened)) onNameSaved();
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

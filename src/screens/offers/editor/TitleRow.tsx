import { useState } from 'react';
import { Pressable, StyleSheet, Text, TextInput, View } from 'react-native';

import { colors, inputStyles, invoiceQuoteCardStyles, layoutStyles } from '@/core/theme';
import { autoCorrects } from '@/widgets';

import { offerId } from '../counts';
import { useOfferList } from '../useOfferList';

import type { OfferTerms } from './rules/terms';
import type { Written } from './rules/written';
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
    <View style={styles.row}>
      <Text accessibilityRole="header" style={[invoiceQuoteCardStyles.invoiceQuoteViewTitleID, styles.half]}>
        Offer : {offerId(orderId, number)}
      </Text>
      <View style={styles.half}>
        <TextInput
          accessibilityLabel="To"
          placeholder="Name to be mentioned in invoice"
          placeholderTextColor={colors.placeholderColor}
          autoCorrect={autoCorrects}
          value={written.to}
          onChangeText={(to) => change((now) => ({ ...now, to }))}
          style={inputStyles.fileNameInputField}
        />
        {edited && (
          <Pressable
            accessibilityRole="button"
            disabled={!isChanged}
            onPress={() => setShowSaveNameModal(true)}
            hitSlop={8}
            style={styles.name}
          >
            <Text style={[layoutStyles.regularTxtExtraSmall, isChanged ? styles.save : styles.edit]}>
              {isChanged ? 'Save' : 'Edit'} Name
            </Text>
          </Pressable>
        )}
      </View>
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
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  half: { flex: 1 },
  name: { alignSelf: 'flex-end', paddingVertical: 4 },
  edit: { color: colors.bgSecondary },
  save: { color: colors.cerulean },
});

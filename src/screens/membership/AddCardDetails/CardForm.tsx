import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { accepted, ApiCall } from '@/core/api';
import { useSend } from '@/core/hooks';
import { buttonStyles, inputStyles } from '@/core/theme';
import { BusyButton, TextField } from '@/widgets';

import { emptyCard, errorsOf, requestOf, updateFormFields, type Card, type CardErrors } from './rules';

interface Props {
  track: (action: string) => void;
  cancel: () => void;
  /** The seller may have closed the form before the answer came. */
  saved: (isOpen: boolean) => void;
}

/** What is typed is gone with the form. Nothing here may be logged, tracked or kept. */
export function CardForm({ track, cancel, saved }: Props) {
  const [card, setCard] = useState(emptyCard);
  const [errors, setErrors] = useState<CardErrors>({});
  const [send, busy] = useSend('card on file');
  const open = useRef(false);

  useEffect(() => {
    open.current = true;
    return () => {
      open.current = false;
    };
  }, []);

  async function handleSubmit() {
    const found = errorsOf(card, new Date());
    setErrors(found ?? {});
    if (found) return;
    track('Details Submit');
    if (!accepted(await ApiCall.saveCard(requestOf(card, new Date())))) return;
    track('Success');
    saved(open.current);
  }

  const field = (name: keyof Card) => ({
    value: card[name],
    error: errors[name],
    // Neither the keyboard nor the device may learn what is typed.
    autoComplete: 'off' as const,
    autoCorrect: false,
    spellCheck: false,
    inputMode: name === 'name' ? ('text' as const) : ('numeric' as const),
    onChangeText(text: string) {
      setCard({ ...card, [name]: updateFormFields[name](text) });
      setErrors({ ...errors, [name]: undefined });
    },
  });

  return (
    <>
      <TextField
        {...field('number')}
        label="Card Number"
        mandatory
        maxLength={19}
        placeholder="1234 1234 1234 1234"
      />
      <Text style={inputStyles.txtLabel}>
        Expiry Date<Text style={inputStyles.mandatoryMarkSmall}> *</Text>
      </Text>
      <View style={styles.row}>
        <View style={styles.half}>
          <TextField {...field('month')} accessibilityLabel="Expiry month" maxLength={2} placeholder="MM" />
        </View>
        <View style={styles.half}>
          <TextField {...field('year')} accessibilityLabel="Expiry year" maxLength={2} placeholder="YY" />
        </View>
      </View>
      <TextField {...field('cvc')} label="CVC/CVV" mandatory maxLength={3} placeholder="CVC" />
      <TextField {...field('name')} label="Cardholder Name" mandatory placeholder="Jane Sample" />
      <View style={[styles.row, styles.buttons]}>
        <BusyButton
          label="Cancel"
          variant="btnSecondary"
          onPress={cancel}
          style={[buttonStyles.modalHalfbtn, styles.half]}
        />
        <BusyButton
          label="Add Card"
          busy={busy}
          onPress={() => void send(handleSubmit)}
          style={[buttonStyles.modalHalfbtn, styles.half]}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  half: { flex: 1 },
  buttons: { marginTop: 20 },
});

import { StyleSheet, View } from 'react-native';

import { ApiCall, rowsOf } from '@/core/api';
import { useForm, useSend, type Once } from '@/core/hooks';
import { useIsOpen } from '@/core/navigation';
import { layoutStyles } from '@/core/theme';
import { Answers, Private } from '@/widgets';
import { Field, TextField } from '@/widgets/form';

import { emptyCard, errorsOf, requestOf, updateFormFields, type Card } from './rules';

interface Props {
  track: (action: string) => void;
  cancel: () => void;
  /** The seller may have closed the form before the answer came. */
  saved: (isOpen: boolean) => void;
}

/** What is typed is gone with the form. Nothing here may be logged, tracked or kept. */
export function CardForm({ track, cancel, saved }: Props) {
  const form = useForm(() => emptyCard);
  const [send, busy] = useSend('card on file');
  const isOpen = useIsOpen();

  async function handleSubmit(once: Once) {
    const card = form.answers;
    if (!form.check(errorsOf(card, new Date()))) return;
    track('Details Submit');
    const isSaved = await once({
      // One card is enough, whichever it is: nothing of it is remembered.
      content: 'a card',
      write: () => ApiCall.saveCard(requestOf(card, new Date())),
      async hasArrived() {
        // Not by way of the store: the notice around the form would go before the good news.
        const seller = rowsOf(await ApiCall.getSellerDetails())?.[0];
        return seller && Boolean(seller.credit_card_customer_id);
      },
    });
    if (!isSaved) return;
    track('Success');
    saved(isOpen());
  }

  const field = (name: keyof Card) => ({
    ...form.text(name, updateFormFields[name]),
    // Neither the keyboard nor the device may learn what is typed.
    autoComplete: 'off' as const,
    autoCorrect: false,
    spellCheck: false,
    inputMode: name === 'name' ? ('text' as const) : ('numeric' as const),
  });

  return (
    <Private>
      <TextField
        {...field('number')}
        label="Card Number"
        mandatory
        maxLength={19}
        placeholder="1234 1234 1234 1234"
      />
      <Field label="Expiry Date" mandatory>
        <View style={styles.row}>
          <View style={styles.half}>
            <TextField {...field('month')} accessibilityLabel="Expiry month" maxLength={2} placeholder="MM" />
          </View>
          <View style={styles.half}>
            <TextField {...field('year')} accessibilityLabel="Expiry year" maxLength={2} placeholder="YY" />
          </View>
        </View>
      </Field>
      <TextField {...field('cvc')} label="CVC/CVV" mandatory maxLength={3} placeholder="CVC" />
      <TextField {...field('name')} label="Cardholder Name" mandatory placeholder="Jane Sample" />
      <View style={layoutStyles.mt20}>
        <Answers
          onClose={cancel}
          answers={[{ label: 'Cancel' }, { label: 'Add Card', busy, onPress: () => void send(handleSubmit) }]}
        />
      </View>
    </Private>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  half: { flex: 1 },
});

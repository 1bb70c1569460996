import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useForm, useLoad, useSend } from '@/core/hooks';
import { ShowMessage } from '@/core/notices';
import type { SellerPricing } from '@/core/records';
import { useSeller } from '@/core/store';
import { AddButton, EmptyState, Question } from '@/widgets';
import { SectionTitle, TextField, Ticks } from '@/widgets/form';
import { Overlay } from '@/widgets/overlay';

import {
  amountError,
  amountIn,
  CategoryForm,
  saveAnswers,
  saveMinimum,
  saveSpecialities,
  toggledIn,
  useSpecialities,
} from '../common';

import type { Kind } from './kinds';
import { ListingCard } from './ListingCard';
import { ListingEditor } from './ListingEditor';
import { listingsIn } from './rules';
import { deleteListing, readListings, write } from './saving';
import { useLeaving } from './useLeaving';

/** The form of categories that sell by listings. Each answer is saved as soon as it is given. */
export function ListingsForm({ kind }: { kind: Kind }) {
  const { category, hasSpecialities } = kind;
  const experience = useSeller((seller) => seller?.[kind.experience]) ?? '';
  const prices = useLoad(() => readListings(category));
  const { offered, specialities } = useSpecialities(category);
  const form = useForm(() => ({ minimum: amountIn(prices.data, category), experience }));
  const { answers } = form;
  // A record that was asked for before the last tick comes back without it.
  const [toggled, setToggled] = useState<Record<string, boolean>>({});
  const ticked = offered.map(({ value }) => value).filter((id) => toggled[id] ?? specialities.includes(id));

  /** Each opening of the editor has its own; a new listing isn't there yet. */
  const [edited, setEdited] = useState<{ listing?: SellerPricing }>();
  const [doomed, setDoomed] = useState<SellerPricing>();
  const [remove, isRemoving] = useSend(`deletion of listing ${doomed?.id}`);

  const rows = prices.data ?? [];
  const chosen = offered.filter(({ value }) => ticked.includes(value));
  const specialityOf = ({ sub_category_id }: SellerPricing) =>
    chosen.find(({ value }) => value === String(sub_category_id))?.label;
  const listings = listingsIn(rows).filter((listing) => !hasSpecialities || specialityOf(listing));

  const minimumField = useLeaving(() => {
    const error = answers.minimum === '' ? 'This field is mandatory' : amountError(answers.minimum);
    if (!form.check({ minimum: error })) return;
    const notices = {
      firstNotice: 'Minimum Amount Added Successfully',
      notice: 'Minimum Amount Updated Successfully',
    };
    void write(() => saveMinimum(category, form, { always: true, ...notices })).then(prices.reload);
  });

  const experienceField = useLeaving(() => {
    const always = { [kind.experience]: answers.experience };
    const notice = 'Experience Updated Successfully';
    void write(() => saveAnswers({ type: 'seller_questions', fields: {}, always, notice }));
  });

  function tick(next: string[]) {
    const changed = toggledIn(ticked, next).map((id) => [id, next.includes(id)]);
    const asked = { ...toggled, ...Object.fromEntries(changed) };
    setToggled(asked);
    if (!next.length) return ShowMessage.message('Please Select One Service');
    void write(() => saveSpecialities(Object.keys(asked), next, 'Services Updated Successfully'));
  }

  function add() {
    if (hasSpecialities && !chosen.length) {
      return ShowMessage.message('Please Select a Service to add Pricing');
    }
    setEdited({});
  }

  function closeEditor() {
    // A save may end after its editor was left, and another one be open by then.
    setEdited((now) => (now === edited ? undefined : now));
    // Also after "Cancel": what was given up for lost may have arrived.
    void prices.reload();
  }

  return (
    <View style={styles.fill}>
      <CategoryForm form={form} what={kind.heading} load={prices} minimumField={minimumField}>
        {hasSpecialities && (
          <Ticks label="Speciality" mandatory options={offered} value={ticked} onChange={tick} />
        )}
        <TextField
          {...form.text('experience')}
          label={kind.experienceLabel}
          inputMode="numeric"
          {...experienceField}
        />
        <SectionTitle title="Pricing" />
        {listings.length === 0 && <EmptyState {...kind.none} onRetry={add} retryLabel="Add Listing" />}
        {listings.map((listing) => (
          <ListingCard
            key={listing.id}
            listing={listing}
            kind={kind}
            speciality={specialityOf(listing)}
            onEdit={() => setEdited({ listing })}
            onDelete={() => setDoomed(listing)}
          />
        ))}
        <View style={styles.belowListings} />
      </CategoryForm>
      {listings.length > 0 && !edited && <AddButton label="Add Listing" onPress={add} />}

      <Overlay visible={edited !== undefined} onClose={closeEditor}>
        <ListingEditor
          kind={kind}
          listing={rows.find(({ id }) => id === edited?.listing?.id) ?? edited?.listing}
          rows={rows}
          specialities={chosen.map(({ value, label }) => ({ value: Number(value), label }))}
          onClose={closeEditor}
        />
      </Overlay>
      <Question
        visible={doomed !== undefined}
        onClose={() => setDoomed(undefined)}
        title={kind.deleteQuestion}
        answers={[
          { label: 'No' },
          {
            label: 'Yes',
            busy: isRemoving,
            onPress: () =>
              void remove(async () => {
                if (!doomed || !(await deleteListing(kind, doomed.id))) return;
                setDoomed(undefined);
                await prices.reload();
              }),
          },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // The round button mustn't cover those of the last card.
  belowListings: { height: 60 },
});

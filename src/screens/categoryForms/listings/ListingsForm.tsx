import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useLateArrival, useLoad, useSend } from '@/core/hooks';
import { ShowMessage } from '@/core/notices';
import type { SellerPricing } from '@/core/records';
import { AddButton, cornerRoom, EmptyState, Question } from '@/widgets';
import { SectionTitle, TextField, Ticks } from '@/widgets/form';
import { Overlay } from '@/widgets/overlay';

import { CategoryForm } from '../common';

import type { Kind } from './kinds';
import { ListingCard } from './ListingCard';
import { ListingEditor } from './ListingEditor';
import { isAmong, listingsIn, type Added } from './rules';
import { deleteListing, newListingOf, readListings } from './saving';
import { useAnswers } from './useAnswers';

/** The form of categories that sell by listings. Each answer is saved as soon as it is given. */
export function ListingsForm({ kind }: { kind: Kind }) {
  const { category, hasSpecialities } = kind;
  const prices = useLoad(() => readListings(category));
  const { form, specialities, chosen, own, leaving } = useAnswers(kind, prices);

  /** Each opening of the editor has its own; a new listing isn't there yet. */
  const [edited, setEdited] = useState<{ listing?: SellerPricing }>();
  const [doomed, setDoomed] = useState<SellerPricing>();
  const [remove, isRemoving] = useSend(`deletion of listing ${doomed?.id}`);

  const rows = prices.data ?? [];
  // An open editor asks by itself.
  useLateArrival<Added>(newListingOf(kind), edited ? undefined : prices.data, {
    isThere: (added) => isAmong(rows, added),
  });
  const specialityOf = ({ sub_category_id }: SellerPricing) =>
    chosen.find(({ value }) => value === String(sub_category_id))?.label;
  const listings = listingsIn(rows).filter(
    ({ sub_category_id }) => !hasSpecialities || own.includes(String(sub_category_id)),
  );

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
      <CategoryForm
        form={form}
        load={prices}
        minimumField={leaving('minimum')}
        foot={listings.length > 0 && <AddButton label="Add Listing" onPress={add} />}
      >
        {hasSpecialities && <Ticks {...specialities} label="Speciality" mandatory />}
        <TextField
          {...form.text('experience')}
          label={kind.experienceLabel}
          inputMode="numeric"
          {...leaving('experience')}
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
        {listings.length > 0 && <View style={cornerRoom} />}
      </CategoryForm>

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
        visible={rows.some(({ id }) => id === doomed?.id)}
        onClose={() => setDoomed(undefined)}
        title={kind.deleteQuestion}
        answers={[
          { label: 'No' },
          {
            label: 'Yes',
            busy: isRemoving,
            onPress: () =>
              void remove(async () => {
                if (doomed && (await deleteListing(kind, doomed.id))) {
                  prices.change((now) => now.filter(({ id }) => id !== doomed.id));
                }
                // Nothing else takes one away that was deleted elsewhere: the server refuses that.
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
});

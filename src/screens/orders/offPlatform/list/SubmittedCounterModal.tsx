/*
 * Shows one earlier answer of the seller in a modal, as a column of labelled sections.
 * `sectionsOf` pairs the labels with their contents and drops those without any; the component
 * then draws what is left, with dividers between.
 */
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { dayjs, dayText, serverDate } from '@/core/dates';
import type { OtpCounterEntry } from '@/core/records';
import { layoutStyles, modalStyles } from '@/core/theme';
import { linksOf, ShowAttachment } from '@/screens/attachments';
import { ModalCard } from '@/widgets';

/**
 * The place is passed along with the entry because the title needs it: an index of 2 reads
 * "Response 2".
 */
export interface NumberedAnswer extends OtpCounterEntry {
  /** Its place among the answers about the order, counted from 1. */
  index: number;
}

interface Props {
  data: NumberedAnswer;
  closeModal: () => void;
}

/** Unlike all other dates this one comes in UTC. */
const sentOn = (date: OtpCounterEntry['created_at']) =>
  serverDate(date) ? dayjs.utc(date).local().format('LLL') : '';

/**
 * The order here is the order on screen. Labels serve as React keys, too, so no two may be the
 * same.
 */
function sectionsOf(answer: NumberedAnswer) {
  const links = linksOf(answer.attachments);
  const sections: [label: string, content: ReactNode][] = [
    ['Please select an option!', answer.counter_option],
    ['Comments', answer.comment],
    ['Please select until which you think the project is not going to start', dayText(answer.deferred_date)],
    ['Detail Submit Time', sentOn(answer.created_at)],
    [
      'Attach any screenshots to support the selected option',
      links.length > 0 && (
        <View style={styles.files}>
          <ShowAttachment arrayOfAttachments={links} />
        </View>
      ),
    ],
  ];
  // Filtered before drawing, so that places count visible sections only: with just a comment and a
  // time, the comment is at place 0 and a single divider precedes the time.
  return sections.filter(([, content]) => Boolean(content));
}

/** What the seller has said about an order. */
export function SubmittedCounterModal({ data, closeModal }: Props) {
  // The modal is visible for as long as it is mounted, so `closeModal` has to make the parent stop
  // rendering it. Content that is an element is drawn as it is; strings need a `Text` around them
  // in React Native.
  return (
    <ModalCard visible onClose={closeModal} title={`Response ${data.index}`}>
      {sectionsOf(data).map(([label, content], place) => (
        <Fragment key={label}>
          {place > 0 && <View style={layoutStyles.dividerLine} />}
          <Text style={modalStyles.modalLabelTxt}>{label}</Text>
          {typeof content === 'object' ? (
            content
          ) : (
            <Text style={modalStyles.modalLabelValueTxt}>{content}</Text>
          )}
        </Fragment>
      ))}
    </ModalCard>
  );
}

const styles = StyleSheet.create({ files: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 10 } });

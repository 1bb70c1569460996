/*
 * Shows the list of quiet orders in a modal, along with the explanation, the answer form and the
 * earlier answer that open from it. The rows and the functions that load and close them come from
 * `useQuietOrders`; the state kept here is just what has been opened from the list. Closing the
 * explanation or the form loads the list again, while closing an earlier answer leaves it as it
 * is.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { QuietOtpOrder } from '@/core/records';
import { modalStyles } from '@/core/theme';
import { BusyButton, CentredText, ModalCard } from '@/widgets';
import { WhenSeen } from '@/widgets/overlay';

import { CounterForm } from '../counter';
import { Explanation } from '../Explanation';

import { OrderRows } from './OrderRows';
import { OTPOrderCountSkeletonLoader } from './OTPOrderCountSkeletonLoader';
import { SubmittedCounterModal, type NumberedAnswer } from './SubmittedCounterModal';
import type { QuietList } from './useQuietOrders';

/**
 * For a list that was fetched and came back empty. An undefined list means that the modal is
 * closed.
 */
const NoOrders = ({ onClose }: { onClose: () => void }) => (
  <>
    <CentredText accessibilityRole="header" style={modalStyles.modalSecondaryTitleTxt}>
      No order marked as Quiet Off-Platform Activity
    </CentredText>
    <CentredText style={modalStyles.ModalInfoTxt}>
      {'There are currently no orders labeled as Off Platform.  Enjoy using Quellary.'}
    </CentredText>
    <BusyButton label="Okay" onPress={onClose} />
  </>
);

/** The list of the orders that went quiet, and what opens from it. */
export function QuietOrders({ orders, isLoading, openedItself, show, wasSeen, close }: QuietList) {
  const [isExplained, setExplained] = useState(false);
  // The order whose form is open. It is kept apart from the rows, so loading them again doesn't
  // touch the form.
  const [answered, setAnswered] = useState<QuietOtpOrder>();
  const [answer, setAnswer] = useState<NumberedAnswer>();

  // On a first load the modal stays hidden until the rows are there; on a reload it stays open and
  // the skeleton takes their place. `WhenSeen` is mounted only beside loaded orders, so the
  // skeleton doesn't count as having seen the messages.
  return (
    <>
      <ModalCard
        visible={orders !== undefined}
        onClose={close}
        accessibilityLabel="Quiet Off-Platform Orders"
        queue={openedItself ? 'quietOrders' : undefined}
        style={styles.card}
      >
        {isLoading || !orders ? (
          <OTPOrderCountSkeletonLoader />
        ) : (
          <>
            <WhenSeen run={wasSeen} />
            {orders.length ? (
              <OrderRows
                orders={orders}
                onOpened={close}
                onAnswer={setAnswered}
                onShowAnswer={setAnswer}
                onExplain={() => {
                  // The list gives way to the explanation. Closing it also ends a load under way,
                  // whose late reply would otherwise open the list on top.
                  close();
                  setExplained(true);
                }}
              />
            ) : (
              <NoOrders onClose={close} />
            )}
          </>
        )}
      </ModalCard>
      <Explanation
        visible={isExplained}
        onClose={() => {
          setExplained(false);
          void show();
        }}
      />
      {answer && <SubmittedCounterModal data={answer} closeModal={() => setAnswer(undefined)} />}
      {answered && (
        <CounterForm
          source="topbar-modal"
          order_id={answered.order_id}
          buyerFirstName={answered.buyer_first_name}
          buyerLastName={answered.buyer_last_name}
          csMessage={answered.cs_otp_message}
          onClose={() => {
            // The callback doesn't say whether an answer was sent, so the list is fetched after
            // each closing. If that fails, the rows already shown remain and `show` displays the
            // message.
            setAnswered(undefined);
            void show();
          }}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ card: { maxHeight: '80%' } });

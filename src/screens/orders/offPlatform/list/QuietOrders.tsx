import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { QuietOtpOrder } from '@/core/records';
import { ModalCard } from '@/widgets';
import { WhenSeen } from '@/widgets/overlay';

import { CounterForm } from '../counter';
import { Explanation } from '../Explanation';

import { NoOrders } from './NoOrders';
import { OrderRows } from './OrderRows';
import { OTPOrderCountSkeletonLoader } from './OTPOrderCountSkeletonLoader';
import { SubmittedCounterModal, type NumberedAnswer } from './SubmittedCounterModal';
import type { QuietList } from './useQuietOrders';

/** The list of the orders that went quiet, and what opens from it. */
export function QuietOrders({ orders, isLoading, openedItself, show, wasSeen, close }: QuietList) {
  const [isExplained, setExplained] = useState(false);
  const [answered, setAnswered] = useState<QuietOtpOrder>();
  const [answer, setAnswer] = useState<NumberedAnswer>();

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
            setAnswered(undefined);
            void show();
          }}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ card: { maxHeight: '80%' } });

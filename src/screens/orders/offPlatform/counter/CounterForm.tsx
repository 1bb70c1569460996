import { useEffect, useState } from 'react';

import type { Id } from '@/core/api';
import { useForm } from '@/core/hooks';
import { ShowMessage } from '@/core/notices';
import type { ServerText } from '@/core/records';
import { ModalCard } from '@/widgets';

import type { Door } from './doors';
import { Fields } from './Fields';
import { deferredUntil, problemOf, type Answers, type Option } from './options';
import { Thanks } from './Thanks';
import { trackCounter, useCounterAnswer } from './useCounterAnswer';

export interface CounterFormProps {
  source: Door;
  order_id: Id;
  buyerFirstName: ServerText | undefined;
  buyerLastName: ServerText | undefined;
  /** What the marketplace has to say about the order. */
  csMessage?: ServerText;
  /** The system has flagged the order, but it isn't marked as quiet yet. */
  isOffPlatformOnly?: boolean;
  onClose: () => void;
}

const blank: Answers = { option: undefined, comment: '', deferred: '', files: [] };

/**
 * Here the seller says how an order stands that went quiet. The screen draws it, not the row or notice that
 * opened it: those may go while the seller is still writing.
 */
export function CounterForm({ source, order_id, csMessage, onClose, ...order }: CounterFormProps) {
  const form = useForm(() => blank, `answer about order ${order_id}`);
  const [submitted, setSubmitted] = useState<Option>();
  const { option, comment, files } = form.answers;
  const [submit, busy] = useCounterAnswer(source, order_id, () => {
    form.markSaved(form.answers);
    setSubmitted(option);
  });
  useEffect(() => trackCounter(source, order_id, 'Form View'), [source, order_id]);
  const kind = order.isOffPlatformOnly ? '' : 'Quiet';

  function handleSubmit() {
    const problem = problemOf(form.answers);
    if (problem || !option) return ShowMessage.message(problem);
    submit({
      counter_option: option,
      comment,
      attachments: files.map(({ link }) => link).join(','),
      order_id,
      ...(option === 'Deferred' ? { deferred_date: deferredUntil(form.answers, new Date()) } : {}),
    });
  }

  return (
    <ModalCard visible onClose={onClose} accessibilityLabel="Submit Details" view={submitted && 'thanks'}>
      {submitted ? (
        <Thanks option={submitted} kind={kind} onClose={onClose} />
      ) : (
        <Fields
          {...order}
          source={source}
          order_id={order_id}
          kind={kind}
          csMessage={csMessage}
          form={form}
          busy={busy}
          onSubmit={handleSubmit}
        />
      )}
    </ModalCard>
  );
}

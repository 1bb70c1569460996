import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { modalStyles } from '@/core/theme';

import { CentredText } from '../CentredText';
import { ModalCard, type ModalCardProps } from '../ModalCard';

import { Answers, type Answer } from './Answers';

interface Props extends ModalCardProps {
  /** One or two, in the order in which they stand. */
  answers: Answer[];
  /** One below the other, for labels that are too long to stand side by side. */
  stacked?: boolean;
  /** A text, or whatever stands between the title and the answers. */
  children?: ReactNode;
}

/**
 * A dialog that asks or tells something. It closes when its `visible` says so: for an answer that sends,
 * after the server has accepted it.
 */
export const Question = ({ answers, stacked, children, ...card }: Props) => (
  <ModalCard {...card}>
    {typeof children === 'string' ? (
      <CentredText style={[modalStyles.ModalInfoTxt, styles.text]}>{children}</CentredText>
    ) : (
      children
    )}
    <Answers answers={answers} onClose={card.onClose} stacked={stacked} />
  </ModalCard>
);

const styles = StyleSheet.create({ text: { marginBottom: 15 } });

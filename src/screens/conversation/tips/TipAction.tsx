import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import type { Id } from '@/core/api';
import { openHelpArticle } from '@/core/helpers';
import { actions } from '@/core/store';
import { buttonStyles, colors } from '@/core/theme';
import { CalendarIcon, CopyIcon, PhoneIcon } from '@/icons';
import { BusyButton, IconButton } from '@/widgets';

import { copyRelayAddress } from '../notices';

import type { KeywordType } from './rules';

const CALLING_ARTICLE = 6277438;

export interface TipProps {
  keywordType: KeywordType;
  orderId: Id;
  /** The client can be called from the app. */
  isCallEnabled: boolean;
  /** The address under which the seller gets this order's mail, if there is one. */
  sellerEmailId: string;
}

/** The platform's own tool for what the seller is about to arrange. */
export function TipAction({ keywordType, orderId, isCallEnabled, sellerEmailId }: TipProps) {
  switch (keywordType) {
    case 'call':
      return isCallEnabled ? (
        <Mark label="Call the client" onPress={() => actions.showCallingModal({ displayCallingModal: true })}>
          <PhoneIcon width={18} height={18} filledColor={colors.black} />
        </Mark>
      ) : (
        <BusyButton
          label="Learn More"
          variant="btnSecondary"
          onPress={() => openHelpArticle(CALLING_ARTICLE, 'How do I Make a Phone Call to a Customer')}
          style={styles.button}
          textStyle={buttonStyles.btntxtSmall}
        />
      );
    case 'contact':
      return sellerEmailId ? (
        <Mark
          label="Copy the email address"
          onPress={() => void copyRelayAddress(sellerEmailId, orderId, 'Keywords Pop Message')}
        >
          <CopyIcon width={18} height={18} filledColor={colors.black} />
        </Mark>
      ) : null;
    case 'meeting':
      return (
        <Mark label="Schedule a meeting" onPress={() => actions.showOrderEventsModal(true)}>
          <CalendarIcon width={22} height={22} filledColor={colors.black} />
        </Mark>
      );
    default:
      return null;
  }
}

interface MarkProps {
  label: string;
  onPress: () => void;
  children: ReactNode;
}

const Mark = ({ label, onPress, children }: MarkProps) => (
  <IconButton label={label} onPress={onPress} style={styles.mark}>
    {children}
  </IconButton>
);

const styles = StyleSheet.create({
  button: { width: 'auto', minHeight: 40, marginVertical: 0, paddingHorizontal: 16 },
  mark: {
    width: 44,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 7.5,
    borderWidth: 1,
    borderColor: colors.primary,
  },
});

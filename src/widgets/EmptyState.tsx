import type { ReactNode } from 'react';
import { View } from 'react-native';

import { noDataStyles } from '@/core/theme';

import { BusyButton } from './BusyButton';
import { CentredText } from './CentredText';
import { NothingFoundPicture } from './NothingFoundPicture';

interface Props {
  title: string;
  text?: string;
  picture?: ReactNode;
  onRetry?: () => void;
  retryLabel?: string;
  retrying?: boolean;
  /** Further buttons. */
  children?: ReactNode;
}

/** What a list or page shows when it has nothing to show. */
export function EmptyState({
  title,
  text,
  picture,
  onRetry,
  retryLabel = 'Try again',
  retrying,
  children,
}: Props) {
  return (
    <View style={noDataStyles.noDataFoundwrapper}>
      {picture === undefined ? <NothingFoundPicture /> : picture}
      <CentredText accessibilityRole="header" style={noDataStyles.noDataFoundSecondaryTitleTxt}>
        {title}
      </CentredText>
      {text && <CentredText style={noDataStyles.noDataFoundInfotxt}>{text}</CentredText>}
      {onRetry && <BusyButton label={retryLabel} busy={retrying} holds={false} onPress={onRetry} />}
      {children}
    </View>
  );
}

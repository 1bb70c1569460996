import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { noDataStyles } from '@/core/theme';

import { BusyButton } from './BusyButton';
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
      <Text accessibilityRole="header" style={noDataStyles.noDataFoundSecondaryTitleTxt}>
        {title}
      </Text>
      {text && <Text style={noDataStyles.noDataFoundInfotxt}>{text}</Text>}
      {onRetry && <BusyButton label={retryLabel} busy={retrying} onPress={onRetry} />}
      {children}
    </View>
  );
}

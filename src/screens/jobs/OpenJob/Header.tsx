import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useSeller } from '@/core/store';
import { colors, headerStyles } from '@/core/theme';
import { SearchIcon, ThreeDotsIcon } from '@/icons';
import { IconButton } from '@/widgets';
import { showSheet } from '@/widgets/sheet';

import { Mark } from './marks';
import { MORE_SHEET } from './MoreSheet';

interface Props {
  heading: ReactNode;
  /** Only where there is something to search. */
  onSearch?: () => void;
  showsMap: boolean;
  onMap: () => void;
}

export function Header({ heading, onSearch, showsMap, onMap }: Props) {
  const mayBrowse = useSeller((seller) => Boolean(seller?.find_jobs_visible && seller.is_profile_active));
  return (
    <View style={headerStyles.headerWrapper}>
      {heading}
      {mayBrowse && (
        <>
          {onSearch && (
            <IconButton label="Search" onPress={onSearch} style={headerStyles.headerBtn}>
              <SearchIcon width={22} height={22} filledColor={colors.secondaryBlack} />
            </IconButton>
          )}
          <IconButton
            label={showsMap ? 'Show list' : 'Show map'}
            onPress={onMap}
            style={headerStyles.headerBtn}
          >
            <Mark kind={showsMap ? 'list' : 'map'} />
          </IconButton>
          <IconButton label="More" onPress={() => showSheet(MORE_SHEET)} style={headerStyles.headerBtn}>
            <ThreeDotsIcon width={20} height={20} filledColor={colors.secondaryBlack} />
          </IconButton>
        </>
      )}
    </View>
  );
}

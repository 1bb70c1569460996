/*
 * Holds the text of the search field and reports each change to the parent, which does the
 * searching. The system's back closes the search just as the header's own control does.
 */
import { useState } from 'react';

import { useSystemBack } from '@/core/navigation';
import { colors, headerStyles } from '@/core/theme';
import { SearchIcon } from '@/icons';
import { IconButton, SearchHeader as Header } from '@/widgets';

interface Props {
  /** Another number empties it. */
  field: number;
  onType: (text: string) => void;
  onSearch: () => void;
  onClose: () => void;
}

/** Keeps the text to itself, so that a letter shows at once, however many jobs stand below. */
export function SearchHeader({ field, onType, onSearch, onClose }: Props) {
  const [held, setHeld] = useState({ field, text: '' });
  // Set while rendering, not in an effect: React renders again before it draws, so the old text
  // doesn't flash up. Without the comparison this would loop.
  if (held.field !== field) setHeld({ field, text: '' });
  useSystemBack(true, onClose);

  const type = (text: string) => {
    setHeld({ field, text });
    onType(text);
  };
  return (
    <Header
      placeholder="Search for Job Id, Project Title, Location, City or Client Name"
      autoFocus
      value={held.text}
      onChangeText={type}
      onClose={onClose}
    >
      <IconButton label="Search" onPress={onSearch} style={headerStyles.headerBackBtn}>
        <SearchIcon width={22} height={22} filledColor={colors.secondaryBlack} />
      </IconButton>
    </Header>
  );
}

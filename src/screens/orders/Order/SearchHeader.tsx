import { useState } from 'react';

import { useSystemBack } from '@/core/navigation';
import { SearchHeader as Header } from '@/widgets';

interface Props {
  onSearch: (text: string) => void;
  onClose: () => void;
}

/** Keeps the text to itself, so that a letter shows at once, however many orders there are to look through. */
export function SearchHeader({ onSearch, onClose }: Props) {
  const [text, setText] = useState('');
  useSystemBack(true, onClose);

  const change = (typed: string) => {
    setText(typed);
    onSearch(typed);
  };

  return (
    <Header
      placeholder="Search Name or Enquiry ID"
      autoFocus
      returnKeyType="search"
      value={text}
      onChangeText={change}
      onBlur={() => onSearch(text)}
      onClose={onClose}
    />
  );
}

import type { ReactNode } from 'react';

import { NotThere } from '@/widgets';

import type { DocumentTerms } from './source';
import { useOpening, type Asked, type Opening } from './useOpening';

interface Props<Listed, Its extends DocumentTerms> extends Asked<Listed, Its> {
  children: (opening: Opening<Listed, Its>) => ReactNode;
}

function Opener<Listed, Its extends DocumentTerms>({ children, ...asked }: Props<Listed, Its>) {
  const { opening, ...load } = useOpening(asked);
  return opening ? (
    children(opening)
  ) : (
    <NotThere {...load} failed={`The ${asked.source.kind} could not be opened.`} />
  );
}

/** Shows the form of a document as soon as all is there that it needs. Another document begins anew. */
export const OpenDocument = <Listed, Its extends DocumentTerms>(props: Props<Listed, Its>) => (
  <Opener key={props.count} {...props} />
);

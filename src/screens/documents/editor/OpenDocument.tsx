import type { ReactNode } from 'react';

import { NotThere } from '@/widgets';

import type { DocumentTerms, Source } from './source';
import { useOpening, type Opening } from './useOpening';

interface Props<Listed, Its extends DocumentTerms> {
  source: Source<Listed, Its>;
  /** The number of the document to change; missing for a new one. */
  count: number | undefined;
  children: (opening: Opening<Listed, Its>) => ReactNode;
}

function Opener<Listed, Its extends DocumentTerms>({ source, count, children }: Props<Listed, Its>) {
  const { opening, ...load } = useOpening(source, count);
  return opening ? (
    children(opening)
  ) : (
    <NotThere {...load} failed={`The ${source.kind} could not be opened.`} />
  );
}

/** Shows the form of a document as soon as all is there that it needs. Another document begins anew. */
export const OpenDocument = <Listed, Its extends DocumentTerms>(props: Props<Listed, Its>) => (
  <Opener key={props.count} {...props} />
);

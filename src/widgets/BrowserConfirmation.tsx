import { useState } from 'react';

import { Question } from './question';

interface Props {
  /** Read when the widget is created: key it by this flag. */
  visibility?: boolean;
  /** Gets "nothing", or `txt` and `url` when the seller goes on. Hiding the widget is up to the caller. */
  update: (action: string | undefined, url?: string) => void;
  txt?: string;
  /** What lies outside the app. */
  txtToShow?: string;
  url?: string;
}

/** Asks before the app sends the seller somewhere else. */
export function BrowserConfirmation({ visibility = false, update, txt, txtToShow, url = '' }: Props) {
  const [visible] = useState(visibility);
  return (
    <Question
      visible={visible}
      onClose={() => update('nothing')}
      title={`This action will take you outside the app${txtToShow ? ` to ${txtToShow}` : ''}`}
      answers={[{ label: 'Cancel' }, { label: 'Continue', onPress: () => update(txt, url) }]}
    />
  );
}

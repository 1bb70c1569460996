import { useRef, useState } from 'react';

import { useSend } from '@/core/hooks';
import { open } from '@/core/navigation';
import { ShowMessage } from '@/core/notices';
import { InstagramLogoIcon } from '@/icons';
import { MenuRow } from '@/widgets';
import { Overlay } from '@/widgets/overlay';

import { connect } from './connect';
import { InstagramWindow } from './InstagramWindow';
import type { Ending } from './rules';

/** Lets clients see the artist's Instagram pictures. */
export function ConnectInstagram() {
  const [isOpen, setOpen] = useState(false);
  const [send, busy] = useSend('instagram account');
  // Whoever has closed the window does something else by now.
  const isWaiting = useRef(false);

  function show(visible: boolean) {
    isWaiting.current = visible;
    setOpen(visible);
  }

  function end(ending: Ending) {
    if (ending === 'refused')
      ShowMessage.message('Please Grant Permission to connect your account with Instagram');
    if (typeof ending === 'string') return show(false);
    void send(async (once) => {
      const isConnected = await connect(once, ending.code);
      const waited = isWaiting.current;
      show(false);
      if (isConnected && waited) open('Portfolio', { navigateTo: 'instagram' });
    });
  }

  return (
    <>
      <MenuRow
        title="Connect Instagram"
        icon={InstagramLogoIcon}
        size={19}
        busy={busy}
        onPress={() => show(true)}
      />
      <Overlay visible={isOpen} onClose={() => show(false)} dims>
        <InstagramWindow close={() => show(false)} onEnd={end} />
      </Overlay>
    </>
  );
}

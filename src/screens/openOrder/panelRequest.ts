import { useEffect, useEffectEvent } from 'react';

import { useOpenOrder, type PanelRequest } from './context';

/** Does what the chat has asked of the panel, once, even if the panel is built only now. */
export function usePanelRequest(request: PanelRequest, answer: () => void) {
  const { panelRequest, askPanel } = useOpenOrder();
  const answerIt = useEffectEvent(() => {
    askPanel(undefined);
    answer();
  });
  useEffect(() => {
    if (panelRequest === request) answerIt();
  }, [panelRequest, request]);
}

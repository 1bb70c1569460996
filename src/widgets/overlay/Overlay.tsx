import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { createContext, useContext, useId, useLayoutEffect, useRef, type ReactNode } from 'react';

import { layer } from './layer';
import type { SelfOpened } from './selfOpened';

interface Props {
  visible: boolean;
  /** The system's back closes an overlay too. */
  onClose: () => void;
  /** For dialogs that open by themselves: they wait their turn. */
  queue?: SelfOpened;
  /** For what must be seen whatever else is open. */
  onTop?: boolean;
  /** For dialogs, which leave some of what is below uncovered: it is darkened. */
  dims?: boolean;
  children: ReactNode;
}

/** Around overlays that open not only over their own screen: over whichever is on top, or the one with this key. */
export const OverAnyScreen = createContext<boolean | string>(false);

/** Puts around an overlay, which is drawn outside of its screen, what the screen has put around its content. */
export const Surroundings = createContext((inside: ReactNode) => inside);

/**
 * Draws its children over the whole app, headers included. It belongs to the screen that draws it: hidden
 * while another screen is on top, gone with its own. What is inside starts fresh at every opening, and sees
 * of its screen's contexts only the navigation, the route and its `Surroundings`.
 */
export function Overlay({ visible, onClose, queue, onTop, dims, children }: Props) {
  const id = useId();
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  const owner = route?.key;
  const anywhere = useContext(OverAnyScreen);
  const surround = useContext(Surroundings);
  const over = useRef<string>(undefined);

  useLayoutEffect(() => {
    if (!visible) {
      over.current = undefined;
      layer.remove(id);
      return;
    }
    if (anywhere && !over.current) over.current = anywhere === true ? layer.current().screen : anywhere;
    const node = (
      <NavigationContext.Provider value={navigation}>
        <NavigationRouteContext.Provider value={route}>
          <OverAnyScreen value={anywhere}>
            <Surroundings value={surround}>{surround(children)}</Surroundings>
          </OverAnyScreen>
        </NavigationRouteContext.Provider>
      </NavigationContext.Provider>
    );
    layer.put({ id, node, owner, over: over.current, onClose, queue, onTop, dims });
  }, [id, visible, navigation, route, owner, anywhere, surround, onClose, queue, onTop, dims, children]);

  useLayoutEffect(() => () => layer.remove(id), [id]);

  return null;
}

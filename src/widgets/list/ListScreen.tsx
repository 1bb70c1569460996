import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useRef, type ReactElement } from 'react';
import { Keyboard, ScrollView } from 'react-native';

import type { Id } from '@/core/api';
import type { LoadState } from '@/core/hooks';

import { EmptyState } from '../EmptyState';
import { KeepPlace } from '../KeepPlace';
import { PullToRefresh } from '../PullToRefresh';

import { NotThere } from './NotThere';
import { Rest } from './Rest';

interface Props<Row> {
  data: Row[] | undefined;
  state: LoadState;
  reload: () => unknown;
  refreshing?: boolean;
  /** Without it the list can't be pulled. */
  refresh?: () => unknown;
  /** Of lists that grow: how the next page stands, and what asks for it. */
  rest?: 'more' | 'loading' | 'failed' | 'end';
  more?: () => unknown;

  idOf: (row: Row, place: number) => Id;
  render: (row: Row, index: number) => ReactElement | null;
  /** A title, or an `EmptyState` with more to say. */
  empty: string | ReactElement;
  /** What couldn't be loaded. */
  failed?: string;
  /** Stands here until the first rows are there, and below them while more are on their way. */
  placeholder?: ReactElement;
  restPlaceholder?: ReactElement;
  /** Above and below the rows, and moving with them. */
  header?: ReactElement;
  footer?: ReactElement;
  /** What the rows answer to, as a group or a search: another one starts at its top. */
  view?: string | number;
  /** Anything else the list can do, as `{ numColumns: 3 }`. */
  list?: Partial<FlashListProps<Row>>;
}

/**
 * A list that fills its place, and what stands there without rows. It takes what `useLoad` and `usePages`
 * give: `<ListScreen {...reviews} idOf={({ id }) => id} render={…} empty="No reviews yet" />`.
 */
export function ListScreen<Row>({
  data,
  state,
  reload,
  refreshing = false,
  refresh,
  rest,
  more,
  idOf,
  render,
  empty,
  failed = 'This list could not be loaded.',
  placeholder,
  restPlaceholder,
  header,
  footer,
  view,
  list,
}: Props<Row>) {
  const rows = useRef<FlashListRef<Row>>(null);
  useEffect(() => rows.current?.scrollToOffset({ offset: 0, animated: false }), [view]);

  // Pages may hold nothing that is shown: their end is reached at once.
  const isBetween = data?.length === 0 && rest !== undefined && rest !== 'end';
  const goOn = useEffectEvent(() => void more?.());
  useEffect(() => {
    if (isBetween && rest === 'more') goOn();
  }, [isBetween, rest]);

  const pull = refresh && <PullToRefresh refreshing={refreshing} onRefresh={() => void refresh()} />;

  if (!data) return <NotThere state={state} reload={reload} placeholder={placeholder} failed={failed} />;
  if (isBetween && more) return <Rest state={rest} more={more} placeholder={placeholder} />;
  if (!data.length) {
    return (
      <ScrollView refreshControl={pull} contentContainerStyle={{ flexGrow: 1 }}>
        {typeof empty === 'string' ? <EmptyState title={empty} /> : empty}
      </ScrollView>
    );
  }
  return (
    <KeepPlace>
      <FlashList
        ref={rows}
        data={data}
        // A screenful at once: by itself the list begins with two rows at a time.
        overrideProps={{ initialDrawBatchSize: 10 }}
        keyExtractor={(row, place) => String(idOf(row, place))}
        renderItem={({ item, index }) => render(item, index)}
        // A row that changes its place moves by itself, not with the list.
        maintainVisibleContentPosition={{ disabled: true }}
        keyboardShouldPersistTaps="handled"
        onScrollBeginDrag={Keyboard.dismiss}
        refreshControl={pull}
        onEndReached={more && (() => void more())}
        ListHeaderComponent={header}
        ListFooterComponent={
          <>
            {rest && more && <Rest state={rest} more={more} placeholder={restPlaceholder} />}
            {footer}
          </>
        }
        {...list}
      />
    </KeepPlace>
  );
}

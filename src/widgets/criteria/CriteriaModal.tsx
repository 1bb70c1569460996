import { useRef, useState } from 'react';
import { Text, View } from 'react-native';

import { accepted, ApiCall } from '@/core/api';
import type { LoadState } from '@/core/hooks';
import type { CtaListType, CtaOrderEntry } from '@/core/records';
import { layoutStyles } from '@/core/theme';
import type { LevelCriterion } from '@/domain/levels';

import { NotThere } from '../list';
import { ModalCard } from '../ModalCard';

import { Criterion } from './Criterion';
import { CTAOrdersList } from './CTAOrdersList';
import { LevelTabs } from './LevelTabs';

/** A tier with what it asks of the seller. */
export interface Level {
  name: string;
  title: string;
  criteria: LevelCriterion[];
}

interface Props {
  visible: boolean;
  onClose: () => void;
  /** Several are shown in tabs. */
  levels: Level[];
  /** How the figures stand behind the criteria: nobody has failed one as long as they are missing. */
  load?: { state: LoadState; reload: () => unknown };
  /** As wide as the mark before a criterion is drawn. */
  markSize?: number;
  /** The orders that hold the seller back have been shown. */
  onOrders?: (type: CtaListType, level: string) => void;
}

/** How far the seller is on the way to a tier, and which orders stand in the way. */
export function CriteriaModal({ visible, onClose, levels, load, markSize = 35, onOrders }: Props) {
  const [name, setName] = useState(levels[0].name);
  const [list, setList] = useState<{ type: CtaListType; orders: CtaOrderEntry[] }>();
  /** Only the list that was asked for last opens, and none once the card was closed. */
  const newest = useRef(0);
  const level = levels.find((each) => each.name === name) ?? levels[0];

  async function track(type: CtaListType) {
    const mine = ++newest.current;
    const reply = await ApiCall.getCTAList({ type });
    if (mine !== newest.current || !accepted(reply)) return;
    const found = reply.data.result || undefined;
    setList({ type, orders: found?.response ?? [] });
    if (found) onOrders?.(type, level.name);
  }

  const showCriteria = () => setList(undefined);
  const close = () => {
    newest.current += 1;
    showCriteria();
    onClose();
  };

  return (
    <ModalCard
      visible={visible}
      onClose={close}
      accessibilityLabel={level.title}
      view={list ? list.type : level.name}
      header={
        !list &&
        levels.length > 1 && (
          <LevelTabs levels={levels} shown={level} onChoose={(next) => setName(next.name)} />
        )
      }
    >
      {list ? (
        <CTAOrdersList
          type={list.type}
          orderList={list.orders}
          closeModal={showCriteria}
          closeMainModal={close}
        />
      ) : (
        <>
          <Text accessibilityRole="header" style={[layoutStyles.connectStripeTxt, layoutStyles.mb20]}>
            {level.title}
          </Text>
          {load && load.state !== 'there' ? (
            <NotThere {...load} failed="Your progress could not be loaded." picture={null} />
          ) : (
            <View role="list">
              {level.criteria.map((criterion) => (
                <Criterion key={criterion.title} criterion={criterion} markSize={markSize} onTrack={track} />
              ))}
            </View>
          )}
        </>
      )}
    </ModalCard>
  );
}

import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useStore } from '@/core/store';
import { colors, layoutStyles } from '@/core/theme';
import { onSystemBack } from '@/device/back';
import { KeypadIcon, LoudspeakerIcon, MuteIcon, PhoneIcon } from '@/icons';
import { CentredText, CloseButton, IconButton, ScreenFoot } from '@/widgets';

import { callTime } from '../callTime';
import { useClock } from '../useClock';

import { Keypad } from './Keypad';
import { Ripple } from './Ripple';
import { RoundButton } from './RoundButton';
import { useClientCall } from './useClientCall';

/** The seller talks with a client. Only the end of the call leads out of here. */
export function MobileCalling() {
  const { call, isRinging, connectedAt, endedAt } = useClientCall();
  const firstName = useStore((state) => state.callingFirstName);
  const lastName = useStore((state) => state.callingLastName);
  const now = useClock(500, connectedAt !== undefined && endedAt === undefined);
  const [speaker, setSpeaker] = useState(false);
  const [muted, setMuted] = useState(false);
  const [showKeypad, setShowKeypad] = useState(false);

  useEffect(() => onSystemBack(() => true), []);

  const end = () => call.current?.end();
  function handleToggleSpeaker() {
    setSpeaker(!speaker);
    call.current?.toLoudspeaker(!speaker);
  }
  function handleToggleMute() {
    setMuted(!muted);
    call.current?.mute(!muted);
  }

  const waiting = isRinging ? 'Ringing...' : 'Connecting...';
  const time = connectedAt && callTime(Math.max(0, (endedAt ?? now) - connectedAt) / 1000);

  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={styles.screen}>
      <View style={styles.content}>
        <CloseButton onPress={end} />
        <View>
          <CentredText accessibilityRole="header" style={layoutStyles.pageTitleTextTernary}>
            In Call
          </CentredText>
          <Text
            accessibilityLiveRegion={time ? 'none' : 'polite'}
            style={[layoutStyles.regularTxt, styles.status]}
          >
            {time ?? waiting}
          </Text>
        </View>
        <View style={styles.middle}>
          {showKeypad ? (
            <Keypad onKey={(key) => call.current?.sendTone(key)} />
          ) : (
            <>
              <Ripple />
              <CentredText style={layoutStyles.pageTitleTextTernary}>
                {[firstName, lastName].filter(Boolean).join(' ')}
              </CentredText>
            </>
          )}
        </View>
        <ScreenFoot style={styles.foot}>
          <View style={styles.row}>
            <RoundButton
              label="Loudspeaker"
              on={speaker}
              onPress={handleToggleSpeaker}
              Icon={LoudspeakerIcon}
            />
            <RoundButton label="Mute" on={muted} onPress={handleToggleMute} Icon={MuteIcon} />
            <RoundButton
              label="Keypad"
              on={showKeypad}
              onPress={() => setShowKeypad(!showKeypad)}
              Icon={KeypadIcon}
            />
          </View>
          <IconButton label="End call" onPress={end} style={styles.end}>
            <PhoneIcon width={32} height={32} filledColor={colors.white} />
          </IconButton>
        </ScreenFoot>
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { flex: 1, alignItems: 'center' },
  status: { textAlign: 'center', marginVertical: 0, fontVariant: ['tabular-nums'] },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  foot: { alignItems: 'center', gap: 20, paddingBottom: 24 },
  row: { flexDirection: 'row', gap: 32 },
  end: {
    width: 77,
    height: 77,
    borderRadius: 38.5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.customRed,
    // A receiver that is put down.
    transform: [{ rotate: '135deg' }],
  },
});

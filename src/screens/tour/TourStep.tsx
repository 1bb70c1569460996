import { Image, StyleSheet, View } from 'react-native';

import { tourStyles } from '@/core/theme';
import { Overlay } from '@/widgets/overlay';
import { Spotlight } from '@/widgets/spotlight';

import { pictures } from './pictures';
import { StepButton } from './StepButton';
import { steps, type Move, type StepName } from './steps';
import { TourBox } from './TourBox';
import { TourCompleteModal } from './TourCompleteModal';

interface Props {
  /** Missing while the seller isn't where the next one is shown. */
  step: StepName | undefined;
  /** The screen has just been opened and may still move: nothing is shown yet, and nothing can be pressed. */
  isArriving?: boolean;
  /** Another way on than the step's own. */
  next?: Move;
  onMove: (move: Move) => void;
}

/** One step of the tour, over everything. Only its own buttons lead out of it. */
export function TourStep({ step, isArriving = false, next = step && steps[step].next, onMove }: Props) {
  return (
    <Overlay visible={step !== undefined} onClose={stay} queue="productTour">
      {/* Catches what is pressed and swiped: on Android swipes go through what has no colour at all. */}
      <View style={styles.ground} />
      {step && next && !isArriving && (
        <Spotlight marks={steps[step].marks} side={steps[step].side}>
          {step === 'thankYou' ? (
            <TourCompleteModal {...steps[step]} modalOff={() => onMove(next)} />
          ) : (
            <Explanation step={step} next={next} onMove={onMove} />
          )}
        </Spotlight>
      )}
    </Overlay>
  );
}

function Explanation({ step, next, onMove }: { step: StepName; next: Move; onMove: Props['onMove'] }) {
  const { title, text, picture, back } = steps[step];
  return (
    <TourBox
      title={title}
      description={text}
      picture={
        picture && (
          <Image source={pictures[picture]} resizeMode="contain" aria-hidden style={styles.picture} />
        )
      }
      btnView={
        <View style={tourStyles.actionBtnWrap}>
          {back && <StepButton label="Back" onPress={() => onMove(back)} />}
          <StepButton label={next.label ?? 'Next'} isMain onPress={() => onMove(next)} />
        </View>
      }
    />
  );
}

function stay() {}

const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, backgroundColor: '#00000001' },
  picture: { width: '100%', height: 300, marginVertical: 10 },
});

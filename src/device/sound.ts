import { setAudioModeAsync, useAudioPlayer, useAudioPlayerStatus } from 'expo-audio';
import { useEffect } from 'react';

/** Plays a sound as soon as it is there. Times are in seconds. */
export function useSound(link: string) {
  const player = useAudioPlayer(link, { updateInterval: 250 });
  const { playing, currentTime, duration, didJustFinish } = useAudioPlayerStatus(player);

  useEffect(() => {
    // Whoever opens a voice note wants to hear it, whatever the phone's silent switch says.
    void setAudioModeAsync({ playsInSilentMode: true }).catch(() => {});
    player.play();
  }, [player]);

  return {
    playing,
    position: currentTime,
    duration: Number.isFinite(duration) ? duration : 0,
    toggle: () => {
      if (playing) return player.pause();
      if (didJustFinish || (duration > 0 && currentTime >= duration)) void player.seekTo(0);
      player.play();
    },
    seek: (seconds: number) => void player.seekTo(seconds),
  };
}

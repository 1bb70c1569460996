import { createAudioPlayer, setAudioModeAsync, useAudioPlayer, useAudioPlayerStatus } from 'expo-audio';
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

/** Plays a sound over and over, each time at most so many seconds of it. Gives what ends it. */
export function repeatSound(link: string, seconds: number) {
  // Whoever rings is making a call: with the player's sound an iPhone would end the call's, too.
  const player = createAudioPlayer(link, { updateInterval: 250, keepAudioSessionActive: true });
  player.loop = true;
  player.addListener('playbackStatusUpdate', ({ currentTime }) => {
    if (currentTime >= seconds) void player.seekTo(0);
  });
  try {
    player.play();
  } catch {
    // The call goes on without its tone.
  }
  let isPlaying = true;
  return () => {
    if (!isPlaying) return;
    isPlaying = false;
    player.pause();
    player.remove();
  };
}

import { useEffect, useRef, useState } from "react";
import { silence, SoundPlayer, type Playback } from "@/native/SoundPlayer";

interface Broadcast extends Playback {
  isPlaying: boolean;
  toggle(): void;
  /** Pauses the recording while the slider is moved. `position` is in seconds. */
  startScrubbing(position: number): void;
  /** Plays from `position`, even if the recording was paused before. */
  endScrubbing(position: number): void;
}

/** Starts a recording automatically if the browser allows it, and stops it when the component is removed. */
export function useBroadcast(url: string): Broadcast {
  const player = useRef<SoundPlayer>(null);
  const [playback, setPlayback] = useState(silence);
  const isPlaying = playback.phase === "starting" || playback.phase === "playing";

  useEffect(() => {
    const opened = new SoundPlayer(setPlayback);
    player.current = opened;
    opened.start(url);
    return () => opened.close();
  }, [url]);

  return {
    ...playback,
    isPlaying,
    toggle: () => (isPlaying ? player.current?.pause() : player.current?.play()),
    startScrubbing: (position) => player.current?.startScrubbing(position),
    endScrubbing: (position) => player.current?.endScrubbing(position),
  };
}

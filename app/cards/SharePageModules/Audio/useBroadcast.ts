import { useEffect, useRef, useState } from "react";
import { silence, SoundPlayer, type Playback } from "@/native/SoundPlayer";

interface Broadcast extends Playback {
  isPlaying: boolean;
  toggle(): void;
  /** Pauses the recording while the slider is moved, now to this second. */
  hold(position: number): void;
  /** Plays from this second, even if the recording was paused before. */
  letGo(position: number): void;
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
    hold: (position) => player.current?.startScrubbing(position),
    letGo: (position) => player.current?.endScrubbing(position),
  };
}

import { useEffect, useRef, useState } from "react";
import { silence, SoundPlayer, type Playback } from "@/native/SoundPlayer";

interface Broadcast extends Playback {
  isPlaying: boolean;
  toggle(): void;
  /** Rests while the finger moves over the recording, at this second. */
  hold(position: number): void;
  /** Plays from there, also when it rested before. */
  letGo(position: number): void;
}

/** A recording that begins by itself, where the browser allows that, and ends with its component. */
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

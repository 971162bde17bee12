import { useEffect, useRef, useState } from "react";
import { silence, SoundPlayer, type Playback } from "@/native/SoundPlayer";

interface Broadcast extends Playback {
  toggle(): void;
  /** Rests while the finger moves over the recording, at this second. */
  hold(position: number): void;
  /** Plays from there, also when it rested before. */
  release(position: number): void;
}

/** A recording that begins by itself, where the browser allows that, and ends with its component. */
export function useBroadcast(url: string): Broadcast {
  const player = useRef<SoundPlayer>(null);
  const [playback, setPlayback] = useState(silence);
  const [held, setHeld] = useState<number>();

  useEffect(() => {
    const opened = new SoundPlayer(url, setPlayback);
    player.current = opened;
    opened.play();
    return () => opened.close();
  }, [url]);

  return {
    ...playback,
    position: held ?? playback.position,
    toggle: () => (playback.isPlaying ? player.current?.pause() : player.current?.play()),
    hold(position) {
      player.current?.pause();
      setHeld(position);
    },
    release(position) {
      setHeld(undefined);
      player.current?.seek(position);
      player.current?.play();
    },
  };
}

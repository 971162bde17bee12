/** The codes of the playback state that the player reports. */
export const playbackState = { PLAYING: 1, PAUSED: 2 } as const;

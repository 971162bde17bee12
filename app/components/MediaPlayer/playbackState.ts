/** What the player's hosts call a recording that plays, and one that rests. */
export const playbackState = { PLAYING: 1, PAUSED: 2 } as const;

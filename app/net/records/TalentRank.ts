/** The talent board of a day, with the adviser's own place on it. */
export interface TalentRank {
  ranks?: RankedAdviser[];
  /** The adviser's rank, or 0 without one. */
  ordinal?: number;
  num?: number;
  /** The number of clues that the adviser needs for the next higher rank. */
  interval?: number;
}

export interface RankedAdviser {
  ordinal: number;
  ownerId: number;
  name?: string;
  avatar?: string;
  /** The number of clues on that day. */
  num?: number;
  /** The number of praises for that day. */
  favorite?: number;
  /** True if the signed-in adviser has praised this one. */
  myFavorite?: boolean;
}

export interface TalentMessage {
  /** 0 for a colleague's praise, anything else for a day on which the adviser led the board. */
  type: number;
  name?: string;
  avatar?: string;
  /** Date and time joined by "T". */
  time?: string;
  /** Not for a praise: the adviser's rank. `num` is the number of visitors on that day. */
  ordinal?: number;
  num?: number;
  day?: string;
}

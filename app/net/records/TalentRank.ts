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
  /** 0 for a praise, anything else for a championship of one day. */
  type: number;
  name?: string;
  avatar?: string;
  /** Date and time joined by "T". */
  time?: string;
  /** For a championship: the rank. `num` is the number of visitors on that day. */
  ordinal?: number;
  num?: number;
  day?: string;
}

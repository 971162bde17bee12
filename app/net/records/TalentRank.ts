/** The talent board of a day, with the adviser's own place on it. */
export interface TalentRank {
  ranks?: RankedAdviser[];
  /** 0 when not ranked. */
  ordinal?: number;
  num?: number;
  /** Clues missing to the rank above. */
  interval?: number;
}

export interface RankedAdviser {
  ordinal: number;
  ownerId: number;
  name?: string;
  avatar?: string;
  /** The day's clues. */
  num?: number;
  /** Praises received for the day. */
  favorite?: number;
  /** The signed-in adviser has praised already. */
  myFavorite?: boolean;
}

export interface TalentMessage {
  /** 0 a praise, anything else a day's championship. */
  type: number;
  name?: string;
  avatar?: string;
  /** Date and time joined by "T". */
  time?: string;
  /** Of a championship, as the next: the rank won and the visitors of that day. */
  ordinal?: number;
  num?: number;
  day?: string;
}

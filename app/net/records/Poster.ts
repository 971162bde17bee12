export interface Poster {
  id: number;
  uri: string;
}

export interface PosterCategory {
  id: number;
  name: string;
  /** "INS" marks the insurance category. */
  realm?: string;
}

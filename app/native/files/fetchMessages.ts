/** What the files and their worker tell each other. */
export interface FetchRequest {
  address: string;
  path: string;
}

export interface FetchProgress {
  /** Bytes of this request. */
  received: number;
  /** The length of this request's body; 0 while it is unknown. */
  expected: number;
  /** Bytes that the file held before. */
  offset: number;
}

/** Progress while it runs, then one end. */
export type FetchAnswer = FetchProgress | { error?: string };

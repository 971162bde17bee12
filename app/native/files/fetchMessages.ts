/** Asks the worker to download a file from `address` to `path`. If a part of it is stored there, only the rest is loaded. */
export interface FetchRequest {
  address: string;
  path: string;
}

export interface FetchProgress {
  /** The bytes that this request has received. */
  received: number;
  /** The bytes that this request will have received at the end, or 0 if their number is unknown. */
  expected: number;
  /** The size of the file before this request. */
  offset: number;
}

/** The worker sends the progress several times, and at the end one message with or without an error. */
export type FetchAnswer = FetchProgress | { error?: string };

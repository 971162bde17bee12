/** How far a download is. Stored in the rows; `failed` is never written. */
export const status = { never: 0, downloading: 1, stop: 2, done: 3, start: 4, failed: 5 } as const;

export type DownloadStatus = (typeof status)[keyof typeof status];

/** A transfer is at it, or about to begin. */
export const runningStates: readonly number[] = [status.start, status.downloading];

export const isRunning = (state: number | null | undefined): boolean => runningStates.includes(state ?? status.never);

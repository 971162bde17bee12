/** The state of a download, as stored in its row. `failed` is never stored. */
export const status = { never: 0, downloading: 1, stop: 2, done: 3, start: 4, failed: 5 } as const;

export type DownloadStatus = (typeof status)[keyof typeof status];

/** The states of a download that is running or about to start. */
export const runningStates: readonly number[] = [status.start, status.downloading];

export const isRunning = (state: number | null | undefined): boolean => runningStates.includes(state ?? status.never);

/** One running request for a media file. */
export interface TransferTask {
  taskId: string;
  /** Calls `onStopped` when the request has ended. */
  cancel(onStopped?: () => void): void;
}

export interface Download {
  /** Settles when the download has ended and its row has been updated. */
  ended?: Promise<void>;
  /** Missing until the request starts. */
  task?: TransferTask;
  isCancelled?: boolean;
}

const downloads = new Map<string, Download>();

/** The running downloads of this tab by `downloadKey`. Empty at each start, because downloads end with their tab. */
export const DownloadQueue = {
  getInstance: () => downloads,
};

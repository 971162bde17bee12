/** One running request for a media file. */
export interface TransferTask {
  taskId: string;
  /** The callback comes when the request has stopped. */
  cancel(onStopped?: () => void): void;
}

export interface Download {
  /** Settles when the media row says how the download has ended. */
  ended?: Promise<void>;
  /** None before the request. */
  task?: TransferTask;
  isDropped?: boolean;
}

const downloads = new Map<string, Download>();

/** The downloads of this tab, by the media row that they write. Empty at every start: transfers end with their tab. */
export const DownloadQueue = {
  getInstance: () => downloads,
};

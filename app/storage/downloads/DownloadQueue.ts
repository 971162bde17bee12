/** One running request for a media file. */
export interface TransferTask {
  taskId: string;
  /** The callback comes when the request has stopped. */
  cancel(onStopped?: () => void): void;
}

const tasks = new Map<string, TransferTask>();

/** The running transfers by task id. Empty at every start: transfers end with the tab that runs them. */
export const DownloadQueue = {
  getInstance: () => tasks,
};

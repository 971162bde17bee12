/** A stored file with what a list of files shows of it. */
export interface FileRecord {
  fileName: string;
  fileUrl: string;
  /** A value of `fileType`: 0 picture, 2 PDF, 3 video, 5 audio … */
  fileType?: number;
  /** The cover of an audio or video file. */
  snapFile?: string;
  /** Set when the file may be passed on to customers. */
  advisorShareConfig?: number;
}

/** A stored file, as lists of files show it. */
export interface FileRecord {
  fileName: string;
  fileUrl: string;
  /** A value of `fileType`: 0 picture, 2 PDF, 3 video, 5 audio … */
  fileType?: number;
  /** The cover of an audio or video file. */
  snapFile?: string;
  /** Set if the file may be shared with customers. */
  advisorShareConfig?: number;
}

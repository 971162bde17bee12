/** A file that explains an affairs service. Only the file's name shows whether it is a picture, a video or a document. */
export interface AffairsMaterial {
  name?: string;
  linkUrl: string;
}

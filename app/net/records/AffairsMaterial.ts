/** A file that explains an affairs service. Its name alone tells the kind. */
export interface AffairsMaterial {
  name?: string;
  linkUrl: string;
}

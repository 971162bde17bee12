/** A file that explains an affairs service. Only its name shows its type. */
export interface AffairsMaterial {
  name?: string;
  linkUrl: string;
}

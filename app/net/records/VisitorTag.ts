export interface VisitorTag {
  id: number;
  name: string;
  /** True if this visitor has the tag. */
  highlight?: boolean;
  /** True if the tag can be chosen. */
  visible?: boolean;
}

export interface VisitorTagCategory {
  id: number;
  name: string;
  tags?: VisitorTag[];
}

export interface VisitorTag {
  id: number;
  name: string;
  /** Bound to this visitor. */
  highlight?: boolean;
  /** Offered for binding. */
  visible?: boolean;
}

export interface VisitorTagCategory {
  id: number;
  name: string;
  tags?: VisitorTag[];
}

import type { GraphInvestor } from "@/net/records/GraphInvestor";

/** Visitors by how recently they came: within so many days, or at any time. The graph shows the groups in this order. */
export const GROUPS = { g1d: 1, g1w: 7, g1m: 30, g3m: 90, g6m: 180, gall: -1 } as const;

export type GroupDays = (typeof GROUPS)[keyof typeof GROUPS];

/** The signed-in adviser. */
export interface AtlasRoot {
  type: 0;
  /** The adviser's `outId`. */
  id: string;
  avatar?: string;
  children: AtlasGroup[];
}

/** So many of a group's visitors as the server sends at once. */
export interface AtlasGroup {
  type: 1;
  id: string;
  group: GroupDays;
  /** From 1. */
  page: number;
}

/** A visitor, as the server describes them. */
export type AtlasInvestor = GraphInvestor & { type: 2 };

export type AtlasNode = AtlasRoot | AtlasGroup | AtlasInvestor;

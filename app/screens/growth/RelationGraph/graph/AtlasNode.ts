import type { GraphInvestor } from "@/net/records/GraphInvestor";

/** The groups of visitors, by the number of days since their last visit. -1 means any time. The graph shows them in this order. */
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

/** One page of a group's visitors. */
export interface AtlasGroup {
  type: 1;
  id: string;
  group: GroupDays;
  /** Starts at 1. */
  page: number;
}

export type AtlasInvestor = GraphInvestor & { type: 2 };

export type AtlasNode = AtlasRoot | AtlasGroup | AtlasInvestor;

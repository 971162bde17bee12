/** The orders of the list. The first one is the default. The server determines whether an order is ascending or descending. */
export const visitorOrders = [
  { text: "按最近访问", sortBy: "latestAccess" },
  { text: "按访问时长", sortBy: "accessTime" },
  { text: "按互动次数", sortBy: "accessCount" },
  { text: "按AI信任度", sortBy: "trustRank" },
] as const;

export type VisitorOrder = (typeof visitorOrders)[number];

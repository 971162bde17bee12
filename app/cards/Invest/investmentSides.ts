/** "0" for current investments, "1" for those that have ended. */
export type InvestmentSide = "0" | "1";

type SideNames = Readonly<Record<InvestmentSide, string>>;

export const sideNames: SideNames = { 0: "持有中", 1: "已结束" };

/** Returns the names of both sides, each with its number of investments. */
export const sideNamesWithCounts = (counts?: { hold?: number; end?: number }): SideNames => ({
  0: `${sideNames[0]}(${counts?.hold ?? 0})`,
  1: `${sideNames[1]}(${counts?.end ?? 0})`,
});

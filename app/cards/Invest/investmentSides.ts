/** Of a list of investments: "0" held, "1" ended. */
export type InvestmentSide = "0" | "1";

type SideNames = Readonly<Record<InvestmentSide, string>>;

export const sideNames: SideNames = { 0: "持有中", 1: "已结束" };

/** The same with how many there are on each. */
export const countedSides = (counts?: { hold?: number; end?: number }): SideNames => ({
  0: `${sideNames[0]}(${counts?.hold ?? 0})`,
  1: `${sideNames[1]}(${counts?.end ?? 0})`,
});

/** Returns a line for the top of a page whose content isn't available any more, or not yet. */
export const notice = (text: string | undefined): string => (text ? `<p class="notice">${text}</p>` : "");

/** The warning that stands below offers of investments. */
export const riskWarning = "<p><small>投资产品仅面向合格投资者。投资有风险，选择需谨慎</small></p>";

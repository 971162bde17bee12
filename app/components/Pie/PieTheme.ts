/** The colours of the slices in their order. */
export const PieTheme = {
  colors: [
    "#007aff",
    "#44b758",
    "#f24741",
    "#f9bc3c",
    "#9467bd",
    "#8c564b",
    "#e377c2",
    "#7f7f7f",
    "#bcbd22",
    "#17becf",
    "#becf17",
    "#cf17be",
  ],
} as const;

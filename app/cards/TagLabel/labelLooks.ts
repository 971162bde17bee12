/** The styles of the labels on cards. A label without a style has the colour of the theme. */
export const labelLooks = {
  red: { style: { background: "#fff1f0" }, textStyle: { color: "#fa716a" } },
  blue: { style: { background: "#e5f2ff" } },
  grey: { style: { background: "#f5f5f5" }, textStyle: { color: "var(--color-sub-title)" } },
  outlined: { style: { border: "0.5px solid var(--color-primary)" } },
  outlinedGrey: { style: { border: "0.5px solid var(--color-sub-title)" }, textStyle: { color: "var(--color-sub-title)" } },
} as const;

import { buildConfig } from "./buildConfig";

/** The theme's colours are always used. `buildConfig.theme.apply` concerns only the pictures. */
const brand = buildConfig.theme ?? { primary: "#FF5900", tintBackground: "#FFF3ED" };

export const theme = {
  color: {
    main: brand.primary,
    primary: brand.primary,
    tintBackground: brand.tintBackground,
    sub: "#fff",
    title: "#292929",
    subTitle: "#969696",
    body: "#f7f7f7",
    accent: "#0054ff",
    danger: "#e3334c",
    divider: "#eee",
    disable: "#959595",
    form: { value: "#999", placeholder: "#c7c7c7", border: "#efefef", title: "#333" },
  },
  fontSize: { huge: 20, large: 18, main: 15, second: 13, sub: 12, small: 10, mini: 8 },
  /** The regular weight, in spite of its name. */
  fontWeight: { bold: "400" },
} as const;

import type { CSSProperties } from "react";
import { display } from "@/native/display";
import { compact } from "./compact";
import { NAV_HEIGHT } from "./layout";
import { theme } from "./theme";

const { color, fontSize, fontWeight } = theme;
const space = compact.screen.space.default;
const hairline = compact.common.border;
/**
 * The size of a shadow that closes the gap between two bars of the same colour. If the bars meet between two device pixels,
 * the background would show between them as a fine line.
 */
const seam = Number.isInteger(display.pixelRatio) ? 0 : hairline / 2;
const line = (lineColor: string) => `${hairline}px solid ${lineColor}`;

const row = { display: "flex", flexDirection: "row" } as const;
const column = { display: "flex", flexDirection: "column" } as const;
const centered = { alignItems: "center", justifyContent: "center" } as const;
const button = { ...column, ...centered, flex: 1, height: 40, borderRadius: 2 } as const;

/** The styles that many screens share. H means a row, V a column. */
export const style = {
  fullscreen: { position: "absolute", top: 0, left: 0, right: 0, bottom: 0 },
  borderTop: { borderTop: line(color.divider) },
  borderBottom: { borderBottom: line(color.divider) },
  borderRight: { borderRight: line(color.divider) },
  dividerV: { width: hairline, backgroundColor: color.divider },
  bar: { width: "100%", height: NAV_HEIGHT },
  /** The background of the header, and of tabs right below it. */
  headGround: { backgroundColor: color.primary, boxShadow: `0 ${seam}px ${color.primary}` },

  flex1: { flex: 1 },
  flexH: { ...row, justifyContent: "flex-start" },
  flexHVCenter: { ...row, justifyContent: "flex-start", alignItems: "center" },
  flexHCenter: { ...row, ...centered },
  flexHBetween: { ...row, justifyContent: "space-between", alignItems: "center" },
  flexHEnd: { ...row, justifyContent: "flex-end", alignItems: "center" },
  flexV: { ...column, justifyContent: "flex-start" },
  flexVHStart: { ...column, justifyContent: "flex-start", alignItems: "center" },
  flexVCenter: { ...column, ...centered },
  flexVHBetween: { ...column, justifyContent: "space-between", alignItems: "center" },

  margin: { margin: space },
  marginH: { marginLeft: space, marginRight: space },
  marginV: { marginTop: space, marginBottom: space },
  padding: { padding: space },
  paddingH: { paddingLeft: space, paddingRight: space },
  paddingV: { paddingTop: space, paddingBottom: space },

  title: { fontWeight: fontWeight.bold, fontSize: fontSize.main, color: color.title },
  fieldName: { fontSize: fontSize.main, color: color.title },
  fieldValue: { fontSize: fontSize.main, color: color.subTitle },
  tag: { fontSize: fontSize.sub, color: color.title },
  hint: { fontSize: fontSize.sub, color: color.subTitle },

  btnOk: { ...button, backgroundColor: color.primary },
  btnCancel: { ...button, border: line(color.primary) },
  borderPrimary: { border: line(color.primary), borderRadius: 2 },
} as const satisfies Record<string, CSSProperties>;

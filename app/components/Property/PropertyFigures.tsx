/*
 * Gives up to three columns their default styles and passes them to HolyGrail, which renders them.
 */
import type { CSSProperties } from "react";
import { style } from "@/common/style";
import { theme } from "@/common/theme";
import { HolyGrail, type Column, type Columns } from "../HolyGrail/HolyGrail";

export interface PropertyBody extends Columns {
  /** "grail" is the only type. */
  type?: "grail";
  /** Shows lines between the columns. */
  visibleDivider?: boolean;
}

const border = style.borderRight.borderRight;
/**
 * Both dividers belong to the middle column, so none show without it.
 */
const framed: CSSProperties = { borderLeft: border, borderRight: border };

const plain: Column = { style: { flex: 1 }, valueStyle: { fontSize: theme.fontSize.main } };
const centred: Column = { ...plain, nameStyle: { textAlign: "center" } };

/** The styles of a column replace the default ones. */
export function PropertyFigures({ left, middle, right, visibleDivider = false }: PropertyBody) {
  // Missing columns stay undefined. The merge is shallow: a column with its own `style` loses
  // `flex: 1`, and the middle one also loses its dividers.
  const columns: Columns = {
    left: left && { ...plain, ...left },
    middle: middle && { ...centred, style: { flex: 1, ...(visibleDivider && framed) }, ...middle },
    right: right && { ...centred, ...right },
  };
  return <HolyGrail data={columns} style={{ background: "#fff" }} />;
}

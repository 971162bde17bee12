/*
 * Chooses the content component by the card's type and hands it the matching data. Rows of a
 * "setting" card go through FormRows, which registers them with the form; the other types never
 * use the form. The discriminated union lets the switch narrow the props in each case.
 */
import type { ReactNode } from "react";
import { Grid } from "../Grid/Grid";
import type { GridTileProps } from "../Grid/GridTile";
import { Property, type PropertyData } from "../Property/Property";
import { Setting } from "../Setting/Setting";
import type { SettingEntry } from "../Setting/SettingProps";
import type { CardForm } from "./CardForm";
import { FormRows, type FormEntry } from "./FormRows";
import { StripeTable, type TableContent } from "./StripeTable";

interface GridContent {
  data: readonly GridTileProps[];
  /** Tiles per row. */
  count?: number;
  onItemPress?: (tile: GridTileProps, index: number) => void;
}

/** The content below the title line, by the type of the card. */
export type CardContent =
  | { type: "table"; data: TableContent }
  | { type: "info" | "title"; data: { data: readonly SettingEntry[] }; children?: ReactNode }
  | { type: "setting"; data: { data: readonly FormEntry[] } }
  | { type: "grid"; data: GridContent; hasBoard?: boolean }
  | { type: "property"; data: PropertyData }
  | { type: "custom"; children?: ReactNode };

export function CardBody(props: CardContent & { form: CardForm }) {
  switch (props.type) {
    case "table":
      return <StripeTable {...props.data} />;
    case "setting":
      return <FormRows entries={props.data.data} form={props.form} />;
    case "grid":
      // The spread comes after count, so a count in the data replaces 4. The board is shown unless
      // hasBoard is false.
      return <Grid count={4} {...props.data} hasBoard={props.hasBoard ?? true} />;
    case "property":
      return <Property data={props.data} />;
    case "custom":
      return props.children;
    // Covers "info" and "title". The undefined ref overrides the one in the item, so these rows
    // aren't registered with the form and can't be found or validated through it.
    default:
      return (
        <>
          {props.data.data.map((item, index) => (
            <Setting key={index} {...item} item={item} ref={undefined} />
          ))}
          {props.children}
        </>
      );
  }
}

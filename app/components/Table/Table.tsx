import { Fragment, type ReactNode } from "react";
import type { ImageProps } from "../Image/Image";
import { BasicCell } from "./BasicCell";

export const CELL_TYPE = { TYPE_BASIC: "basic", TYPE_CUSTOM: "custom" } as const;
export const TABLE_TYPE = { TYPE_BASIC: "basic", TYPE_SECTION: "section" } as const;

/** Callers may extend it with further fields. */
export interface TableRow {
  cellType?: (typeof CELL_TYPE)[keyof typeof CELL_TYPE];
  title?: string;
  subTitle?: string;
  avatar?: ImageProps["source"];
  arrow?: boolean;
}

interface RowDrawing<Row> {
  /** Renders a custom row, or further content below the cell of a basic row. */
  renderItem: (row: Row, index: number, section: number) => ReactNode;
  /** Called when a basic cell is pressed. */
  itemClick?: (row: Row, index: number, section: number) => void;
}

interface PlainTable<Row> extends RowDrawing<Row> {
  type?: typeof TABLE_TYPE.TYPE_BASIC;
  data: readonly Row[];
}

interface SectionedTable<Row> extends RowDrawing<Row> {
  type: typeof TABLE_TYPE.TYPE_SECTION;
  data: readonly (readonly Row[])[];
  renderSectionView?: (section: number) => ReactNode;
  /** The height of the space above a section without a head. */
  renderSectionHeight?: (section: number) => number;
}

/** A list of rows, optionally in sections. Renders all rows at once. */
export function Table<Row extends TableRow>(props: PlainTable<Row> | SectionedTable<Row>) {
  const { renderItem, itemClick } = props;
  if (props.type !== TABLE_TYPE.TYPE_SECTION) return <Rows rows={props.data} section={0} renderItem={renderItem} itemClick={itemClick} />;

  const { data, renderSectionView, renderSectionHeight } = props;
  return data.map((rows, section) => (
    <Fragment key={section}>
      {renderSectionView?.(section) || <div style={{ height: renderSectionHeight?.(section) }} />}
      <Rows rows={rows} section={section} renderItem={renderItem} itemClick={itemClick} />
    </Fragment>
  ));
}

function Rows<Row extends TableRow>({ rows, section, renderItem, itemClick }: RowDrawing<Row> & { rows: readonly Row[]; section: number }) {
  return rows.map((row, index) => {
    const { cellType, title, subTitle, avatar, arrow } = row;
    const press = itemClick && (() => itemClick(row, index, section));
    return (
      <Fragment key={index}>
        {cellType === CELL_TYPE.TYPE_BASIC && (
          <BasicCell title={title} subTitle={subTitle} avatar={avatar} arrow={arrow} index={index} onPress={press} />
        )}
        {renderItem(row, index, section)}
      </Fragment>
    );
  });
}

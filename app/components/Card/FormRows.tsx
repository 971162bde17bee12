import { Fragment } from "react";
import { HSpaceing } from "../Divider/spacers";
import { Setting } from "../Setting/Setting";
import type { SettingEntry } from "../Setting/SettingProps";
import type { CardForm } from "./CardForm";
import styles from "./Card.module.css";

/** Empty values are skipped, so that a form can leave out rows that don't apply. */
type Optional<Value> = Value | false | null | undefined;

type Group = readonly Optional<SettingEntry>[];

export type FormEntry = Optional<SettingEntry | Group>;

interface FormRowsProps {
  entries: readonly FormEntry[];
  form: CardForm;
}

/** The rows of a form. There is a gap after each group. */
export function FormRows({ entries, form }: FormRowsProps) {
  return entries.map((entry, place) => {
    if (!entry) return null;
    if (!isGroup(entry))
      return <Row key={entry.ref ?? place} entry={entry} position={place} register={(name, row) => form.register(place, 0, name, row)} />;
    return (
      <Fragment key={place}>
        {entry.map(
          (row, inner) =>
            row && (
              <Row key={row.ref ?? inner} entry={row} position={inner} register={(...named) => form.register(place, inner, ...named)} />
            ),
        )}
        <div className={styles.gap}>{HSpaceing}</div>
      </Fragment>
    );
  });
}

/** `Array.isArray` alone doesn't narrow the type to a read-only array. */
const isGroup = (entry: SettingEntry | Group): entry is Group => Array.isArray(entry);

interface RowProps {
  entry: SettingEntry;
  /** Index within the card, or within the row's group. */
  position: number;
  register: (name: string, row: Setting | null) => void;
}

function Row({ entry, position, register }: RowProps) {
  return (
    <Setting {...entry} item={entry} type={entry.type ?? "button"} ref={(row) => register(entry.ref ?? `card-info-${position}`, row)} />
  );
}

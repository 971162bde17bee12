import type { ComponentProps } from "react";
import { SearchField } from "../SearchField/SearchField";
import styles from "./SearchStrip.module.css";

/** A search field on a strip of its own, above a list. */
export const SearchStrip = (field: ComponentProps<typeof SearchField>) => (
  <div className={styles.strip}>
    <SearchField {...field} />
  </div>
);

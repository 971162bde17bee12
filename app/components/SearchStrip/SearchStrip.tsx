import type { ComponentProps } from "react";
import { SearchField } from "../SearchField/SearchField";
import styles from "./SearchStrip.module.css";

/** Searches the list below it. */
export const SearchStrip = (field: ComponentProps<typeof SearchField>) => (
  <div className={styles.strip}>
    <SearchField {...field} />
  </div>
);

/*
 * Holds the text blocks of the adviser and the company, for the card styles to place.
 */
import { StringFormat } from "@/common";
import type { CardInfo } from "./cardInfo";
import styles from "./CardLines.module.css";

/**
 * `isTitleBeside` merely adds a class. The order of the elements stays the same.
 */
export const AdviserLines = ({ name, title, mobile, isTitleBeside }: CardInfo & { isTitleBeside?: boolean }) => (
  <div className={isTitleBeside ? `${styles.adviser} ${styles.titleBeside}` : styles.adviser}>
    <strong>{name}</strong>
    <em>{title}</em>
    <span>{StringFormat.convertMobileSpace(mobile)}</span>
  </div>
);

export const CompanyLines = ({ companyName, address }: CardInfo) => (
  <div className={styles.company}>
    <b>{companyName}</b>
    <span>{address}</span>
  </div>
);

import { useState } from "react";
import { BaseTouchable } from "@/components/baseControls";
import { HSpaceing } from "@/uiKit";
import { CustomerRows, type FormProps } from "../customerForm/CustomerRows";
import { closingFields, type FormField } from "../customerForm/formRows";
import { NoteCard } from "../customerForm/NoteCard";
import styles from "./FoldedRows.module.css";

const requiredFields: FormField[] = ["mobile", "source"];
const optionalFields: FormField[] = ["name", "gender", "documentNo", "email", "city", ...closingFields];

const changes = { mobile: { require: true }, source: { require: true }, documentNo: { name: "身份证号" } };

/** The required fields of a new customer, and a button that shows the optional ones. */
export function FoldedRows(form: FormProps) {
  const [showsMore, setShowsMore] = useState(false);
  return (
    <>
      {HSpaceing}
      <CustomerRows {...form} groups={showsMore ? [requiredFields, optionalFields] : [requiredFields]} changes={changes} />
      {showsMore && <NoteCard {...form} />}
      <BaseTouchable className={styles.more} aria-expanded={showsMore} debounceMillisecond={0} onPress={() => setShowsMore(!showsMore)}>
        {showsMore ? "收起" : "显示更多"}
      </BaseTouchable>
    </>
  );
}

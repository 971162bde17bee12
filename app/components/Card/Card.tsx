import { useEffect, useImperativeHandle, useState, type CSSProperties, type Ref } from "react";
import { CardBody, type CardContent } from "./CardBody";
import { CardForm } from "./CardForm";
import { HeaderRow, type CardHeader } from "./CardHeader";
import { TabWebViews, type TabEntry } from "./TabWebViews";
import { TextCard, type TextCardProps } from "./TextCard";
import styles from "./Card.module.css";

type CardProps = (CardContent | ({ type: "textarea" } & TextCardProps) | { type: "tab"; data: readonly TabEntry[] }) & {
  /** Checks and fills the rows of a "setting" card. */
  ref?: Ref<CardForm>;
  header?: CardHeader;
  style?: CSSProperties;
};

/**
 * A white block with a title line. Its type determines the content: a table, rows, a form, an editor, icons, figures or
 * anything else.
 */
export function Card({ ref, ...props }: CardProps) {
  const [form] = useState(() => new CardForm());
  useImperativeHandle(ref, () => form, [form]);
  useEffect(() => () => form.end(), [form]);

  if (props.type === "tab") return <TabWebViews data={props.data} />;
  return (
    <div className={styles.card} style={props.style}>
      {props.type === "textarea" ? (
        <TextCard {...props} />
      ) : (
        <>
          <HeaderRow header={props.header} isCentred={props.type === "title"} />
          <CardBody {...props} form={form} />
        </>
      )}
    </div>
  );
}

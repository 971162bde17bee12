import type { CSSProperties, ReactNode } from "react";
import { HMiniSpaceing } from "../Divider/spacers";
import { SButton } from "../SButton/SButton";
import { PropertyFigures, type PropertyBody } from "./PropertyFigures";
import styles from "./Property.module.css";

type Theme = "dark" | "light";

interface PropertyHeader {
  name?: string;
  nameStyle?: CSSProperties;
  values?: string | readonly string[];
  /** With "tag", each value has a border. */
  type?: "tag";
  /** The background: "dark" is coloured, "light" is white. */
  theme?: Theme;
  onPressHeader?: () => void;
  children?: ReactNode;
  style?: CSSProperties;
}

export interface PropertyData {
  header?: PropertyHeader;
  body?: PropertyBody;
}

interface PropertyProps {
  data: PropertyData;
  /** The colours of the tags in the header. */
  theme?: Theme;
  style?: CSSProperties;
}

/** A header with a name and its values, for example a customer's tags, above a row of figures. */
export function Property({ data: { header, body }, theme = "dark", style }: PropertyProps) {
  return (
    <div style={style}>
      {header && <Header {...header} valueTheme={theme} />}
      {body && <PropertyFigures {...body} />}
    </div>
  );
}

function Header(props: PropertyHeader & { valueTheme: Theme }) {
  const { name, nameStyle, theme = "dark", onPressHeader, children, style } = props;
  const looks = { className: `${styles.header} ${theme === "dark" ? styles.dark : ""}`, style };
  const content = (
    <>
      <div className={styles.name} style={nameStyle}>
        {name}
      </div>
      {HMiniSpaceing}
      <Values {...props} theme={theme} />
      {children}
    </>
  );
  if (!onPressHeader) return <div {...looks}>{content}</div>;
  return (
    <SButton {...looks} onPress={onPressHeader}>
      {content}
    </SButton>
  );
}

function Values({ values = [], type, theme, valueTheme }: PropertyHeader & { valueTheme: Theme }) {
  // White text is only readable on the coloured background.
  const isClear = theme === "dark" && valueTheme === "light";
  const list = typeof values === "string" ? [values] : values;
  return (
    <div className={styles.values}>
      {list.map((value, index) => (
        <span key={index} className={type === "tag" ? `${styles.tag} ${isClear ? styles.clear : ""}` : undefined}>
          {value}
        </span>
      ))}
    </div>
  );
}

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
  /** Each value in a small box. */
  type?: "tag";
  /** The ground: coloured, or white. */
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
  /** Of the values in the header. */
  theme?: Theme;
  style?: CSSProperties;
}

/** What a thing is called and what it is, above its figures. */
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
  // White letters need the coloured ground.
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

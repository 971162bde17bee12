import type { CSSProperties } from "react";
import { image } from "@/common/image";
import { linking } from "@/native/linking";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import styles from "./PageNotice.module.css";

interface Props {
  text: string;
  /** The page's address. With it, a button offers to open the page in the browser. */
  address?: string;
  style?: CSSProperties;
}

/** Shows instead of a page that can't be opened in the app. */
export function PageNotice({ text, address, style }: Props) {
  return (
    <div className={styles.notice} style={style}>
      <img src={image.icon.webError} alt="" />
      <p>{text}</p>
      {address && <BrowserButton address={address} />}
    </div>
  );
}

export function BrowserButton({ address }: { address: string }) {
  return (
    <BaseTouchable className={styles.button} onPress={() => linking.open(address)}>
      在浏览器中打开
    </BaseTouchable>
  );
}

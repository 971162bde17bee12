/*
 * Draws a person panel with fixed placeholder texts, a tag beside the name and four identical
 * lines. Only the press handler and the style come from the caller.
 */
import type { CSSProperties } from "react";
import { PersonPanel } from "../PersonPanel/PersonPanel";
import { TagLabel } from "../TagLabel/TagLabel";
import styles from "./SampleInvestor.module.css";

const verified = { style: { background: "#fff3eb" }, textStyle: { color: "#ff8739" } };

export const SampleInvestor = (panel: { onPress?: () => void; style?: CSSProperties }) => (
  <PersonPanel {...panel} name="客户姓名" mark={<TagLabel value="实名" {...verified} />} note="138-0000-0000">
    <div className={styles.lines}>
      {[1, 2, 3, 4].map((line) => (
        <div key={line}>报名时间：xxxxxxxx</div>
      ))}
    </div>
  </PersonPanel>
);

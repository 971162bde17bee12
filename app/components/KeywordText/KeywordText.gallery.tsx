/*
 * Shows one text in which the keyword occurs twice.
 */
import { KeywordText } from "./KeywordText";

const line = { padding: 14, background: "#fff" };

export default {
  找到的词: (
    <div style={line}>
      <KeywordText text="亲子财商营：财商从小学起" keyword="财商" />
    </div>
  ),
};

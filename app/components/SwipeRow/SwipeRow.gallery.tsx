/*
 * Examples of a row with and without a delete action. Without `onDelete`, the second row has
 * nothing to reveal.
 */
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { SwipeRow } from "./SwipeRow";

const row = (name: string) => (
  <BaseTouchable isRow style={{ width: "100%", padding: 14, background: "#fff" }}>
    {name}
  </BaseTouchable>
);

export default {
  可以删除: <SwipeRow onDelete={() => {}}>{row("稳盈三号私募证券投资基金")}</SwipeRow>,
  不能删除: <SwipeRow>{row("家族信托咨询")}</SwipeRow>,
};

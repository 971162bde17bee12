/*
 * Draws one sample dialog that stays open, because `visible` is fixed and no `onRequestClose` is
 * given.
 */
import { NormalModal } from "./NormalModal";

const panel = { width: 270, padding: 20, borderRadius: 8, background: "#fff", textAlign: "center" } as const;

export default {
  移出成员: (
    <div style={{ height: 220 }}>
      <NormalModal visible>
        <div style={panel}>确定把赵明远移出“浦东一组”吗？</div>
      </NormalModal>
    </div>
  ),
};

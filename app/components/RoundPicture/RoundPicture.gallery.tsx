/*
 * Shows round pictures in two sizes, then the cases for the blank picture: no `uri`, and one that
 * can't be loaded.
 */
import { RoundPicture } from "./RoundPicture";

const row = { display: "flex", alignItems: "center", gap: 12, padding: 12, background: "#dfe8f5" };

export default {
  访客头像: (
    <div style={row}>
      <RoundPicture uri="/pictures/avatar/周雅琴.svg" alt="周雅琴" size={42} />
      <RoundPicture uri="/pictures/avatar/陈立群.svg" alt="陈立群" size={64} pixels={144} />
      <RoundPicture size={42} alt="没有头像" />
      <RoundPicture uri="/pictures/missing.jpg" alt="取不到的头像" size={42} />
    </div>
  ),
};

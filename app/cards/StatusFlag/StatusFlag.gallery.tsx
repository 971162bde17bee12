import { enumType } from "@/common";
import { StatusFlag } from "./StatusFlag";

const states = Object.values(enumType.LiveShowStatus);
const row = { display: "flex", justifyContent: "space-between", marginBottom: 8, background: "#fff" };

export default {
  "在卡片左右两侧，文字有长有短": (
    <>
      {[...states, { name: "报名进行中", color: "#FF8739" }].map(({ name, color }) => (
        <div key={name} style={row}>
          <StatusFlag text={name} color={color} side="left" />
          <StatusFlag text={name} color={color} />
        </div>
      ))}
    </>
  ),
};

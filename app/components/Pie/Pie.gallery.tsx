/*
 * Shows the pie with buttons that select its slices, with slices down to 1%, with a single slice
 * and without data.
 */
import { useRef } from "react";
import { display } from "@/native/display";
import { Pie, type PieHandle } from "./Pie";

const style = { width: display.width, height: 214, backgroundColor: "#fff" };
/**
 * The last entry has no name, so the accessible label calls it "其余", and it has its own colour
 * instead of one from the theme.
 */
const plan = [
  { name: "固定收益", number: 45 },
  { name: "权益类", number: 25 },
  { name: "现金管理", number: 15 },
  { name: "保险保障", number: 10 },
  { number: 5, color: "#eee" },
];
const fine = [40, 25, 15, 8, 4, 3, 2, 2, 1].map((number, index) => ({ name: `类别${index + 1}`, number }));

/**
 * The buttons go through the handle, as the slices themselves don't react to presses.
 */
function Selectable() {
  const pie = useRef<PieHandle>(null);
  return (
    <div style={{ background: "#fff" }}>
      <Pie ref={pie} style={style} radius={80} innerRadius={10} data={plan} />
      {plan.slice(0, 4).map(({ name }, index) => (
        <button key={name} type="button" onClick={() => pie.current?.selectItem(index)}>
          {name}
        </button>
      ))}
    </div>
  );
}

export default {
  "资产配置方案，可选类别": <Selectable />,
  很窄的类别: <Pie style={style} radius={80} innerRadius={10} data={fine} />,
  只有一类: <Pie style={style} data={[{ name: "现金管理", number: 100 }]} />,
  没有类别: <Pie style={{ ...style, height: 60 }} />,
};

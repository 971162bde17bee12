import { BeatDasboard } from "../BeatDasboard/BeatDasboard";
import { TargetDasboard } from "../TargetDasboard/TargetDasboard";
import { DashBoard } from "./DashBoard";

const blue = { display: "flex", flexWrap: "wrap", justifyContent: "space-around", padding: "12px 0", background: "#3d7bf7" } as const;
const small = { width: 170, height: 170 };

export default {
  仪表: (
    <div style={blue}>
      {[30, 80].map((percentNum) => (
        <svg key={percentNum} {...small}>
          <DashBoard {...small} percentNum={percentNum} />
        </svg>
      ))}
    </div>
  ),
  目标完成率: (
    <div style={blue}>
      <TargetDasboard {...small} title="本月签约目标" data={{ done: "386万", goal: "600万", percentNum: 64 }} />
      <TargetDasboard {...small} />
      <TargetDasboard {...small} title="本月签约目标" data={{ done: "300万", goal: "600万", percentNum: 50 }} />
      <TargetDasboard {...small} title="本季新增客户" data={{ done: 27, goal: 20, percentNum: 135 }} />
    </div>
  ),
  超过的同事: (
    <div style={blue}>
      <BeatDasboard {...small} percentNum={92} />
      <BeatDasboard {...small} percentNum={45} scaleScope={{ min: 0, max: 10 }} scaleNum={4} />
    </div>
  ),
};

/*
 * Shows a visit by a known customer, one by a visitor with a long WeChat name and no customer
 * name, and an empty record.
 */
import { EducationRecord } from "./EducationRecord";

export default {
  "客户，陌生访客，没有资料": (
    <>
      <EducationRecord
        index={0}
        data={{ investorWechatName: "老王", investorName: "王建国", visitTime: "2026-12-01 20:15:00", playDuration: 3725 }}
      />
      <EducationRecord
        index={1}
        data={{
          investorWechatName: "🌸 一直在路上的小确幸与她的猫以及周末的阳光和咖啡",
          visitTime: "2026-11-30 07:40:00",
          playDuration: 75,
        }}
      />
      <EducationRecord index={2} data={{}} />
    </>
  ),
};

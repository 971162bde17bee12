/*
 * Shows customers who can be opened, one verified and one without a name, and below them customers
 * without onPress, with longer names and an amount that uses all four decimals.
 */
import { Investor } from "./Investor";

const verified = { id: 1, name: "王建国", authStatus: 2, riskName: "平衡型", signNum: 3, signAmount: 1268.5 };
const times = { lastCommunicationTime: "2026-03-08 15:30:00", createTime: "2025-11-20 09:12:00" };

export default {
  已实名和未实名: (
    <>
      <Investor data={{ ...verified, ...times }} onPress={() => {}} />
      <Investor data={{ id: 2, name: "", createTime: times.createTime }} onPress={() => {}} />
    </>
  ),
  "长的名字，没有日期": (
    <>
      <Investor data={{ ...verified, name: "欧阳若兰", signAmount: 12345.6789 }} />
      <Investor data={{ ...verified, name: "古丽娜扎尔·阿卜杜热西提·买买提江" }} />
    </>
  ),
};

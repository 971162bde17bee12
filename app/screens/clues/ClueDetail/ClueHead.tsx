/*
 * Shows who a clue is, whether it has been converted, and four facts about it. The talk and the
 * customer's name are separate from the clue because they load later, and their facts fill in when
 * they arrive.
 */
import { PersonHead } from "@/cards/PersonHead/PersonHead";
import { convertDate } from "@/common/displayText";
import type { Clue, ClueTracking } from "@/net/records/Clue";

interface Props {
  clue: Clue;
  name: string;
  latestTalk?: ClueTracking;
  /** The name of the customer that the clue has become. */
  customerName?: string;
}

export function ClueHead({ clue, name, latestTalk, customerName }: Props) {
  // The status depends on `register` alone, so it can say 已转化 while the customer's name is still
  // missing.
  const { register, registerTypeStr, timeLastRegisted } = clue;
  return (
    <PersonHead
      name={name}
      status={register ? "已转化" : "未转化"}
      columns={2}
      facts={{
        最近沟通: convertDate(latestTalk?.timeCreated, "yyyymmddhhmm"),
        转化方式: registerTypeStr,
        转化时间: convertDate(timeLastRegisted, "yyyymmddhhmm"),
        转化客户: customerName,
      }}
    />
  );
}

/*
 * Turns the two records of a team member into named lines for display. The profile lines are
 * fixed, while the business lines come from a table that sets their order, label, source field and
 * format. `businessLines` drops the rows that don't belong to the edition and formats the rest.
 */
import { convertDate, isEmpty } from "@/common";
import type { TeamMemberBusiness, TeamMemberDetail } from "@/net/records/TeamMember";
import type { FigureLine } from "../parts/FigureLines";

/**
 * Only the date is converted: "2026-03-02 09:00:00" becomes "2026年03月02日".
 */
export const profileLines = ({ deptName, positionName, email, joinDate }: TeamMemberDetail): FigureLine[] => [
  { name: "所属部门", value: deptName },
  { name: "职位", value: positionName },
  { name: "邮箱", value: email },
  { name: "入职日期", value: convertDate(joinDate, "cnyyyymmdd") },
];

type Figure = number | undefined;

/**
 * 0 is a real amount and becomes "0万元"; only a missing one becomes "-". A check with `||` would
 * mix up the two.
 */
const amount = (value: Figure) => (isEmpty(value) ? "-" : `${value}万元`);
/**
 * Unlike an amount, a missing rate is shown as zero: 84.25 gives "84.25%", undefined gives "0%".
 */
const rate = (value: Figure) => `${value || 0}%`;
const people = (value: Figure) => `${value || 0}人`;

/** `isOfKro` marks figures that only the edition with targets shows. */
const figures: readonly { name: string; field: keyof TeamMemberBusiness; format: (value: Figure) => string; isOfKro?: true }[] = [
  { name: "本月签约目标", field: "monthSignTarget", format: amount, isOfKro: true },
  { name: "本月已签约金额", field: "monthSignAmount", format: amount },
  { name: "签约目标完成率", field: "signTargetRate", format: rate, isOfKro: true },
  { name: "本月业绩目标", field: "monthCommissionTarget", format: amount, isOfKro: true },
  { name: "本月已完成业绩", field: "monthCommission", format: amount, isOfKro: true },
  { name: "业绩目标完成率", field: "commissionRate", format: rate, isOfKro: true },
  { name: "注册客户数", field: "registerCusNums", format: people },
  { name: "已签约客户数", field: "signCusNums", format: people },
  { name: "本月新增注册客户数", field: "monthNewRegisterCusNums", format: people },
  { name: "本月新增签约客户", field: "monthNewSignCusNums", format: people },
  { name: "本月签约客户数", field: "monthSignCusNums", format: people },
];

/**
 * Rows without `isOfKro` stay in both editions, which makes 11 lines with targets and 6 without.
 * The table's order is kept.
 */
export const businessLines = (business: TeamMemberBusiness, isKro: boolean): FigureLine[] =>
  figures.filter(({ isOfKro }) => isKro || !isOfKro).map(({ name, field, format }) => ({ name, value: format(business[field]) }));

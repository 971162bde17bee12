export interface NoticeRow {
  /** The server's name for the setting, including its spelling mistakes. */
  key: string;
  name: string;
}

export const alertRows: NoticeRow[] = [
  { key: "sound", name: "声音提醒" },
  { key: "vibrate", name: "震动提醒" },
];

const cooperation: NoticeRow = { key: "cooperateRemind", name: "合作提醒" };

const typeRows: NoticeRow[] = [
  { key: "cutomerChange", name: "客户提醒" },
  cooperation,
  { key: "reservation", name: "预约提醒" },
  { key: "investmentRemind", name: "投后提醒" },
  { key: "communication", name: "日常沟通" },
  { key: "investment", name: "投资意向" },
  { key: "others", name: "其他" },
  { key: "birthday", name: "生日提醒" },
];

/** Independent advisers have no cooperation notices, because nobody can invite them to cooperate. */
export const typeRowsFor = (isIndependent: boolean) => typeRows.filter((row) => !isIndependent || row !== cooperation);

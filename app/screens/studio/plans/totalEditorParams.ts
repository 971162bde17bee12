import { theme } from "@/common/theme";

/** Parameters of the screen `EDITOR` for entering a plan's total. */
export const totalEditorParams = {
  title: "金额",
  placeholder: "请输入金额（万元）",
  toast: "资产配置金额确定后不再修改（重新选择模板除外）",
  toastStyle: { color: theme.color.danger },
  style: { showLeft: false, valueStyle: { textAlign: "left" } },
} as const;

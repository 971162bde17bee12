import type { ValidResult, ValidSettings } from "./ValidSettings";

interface Rule {
  name: string;
  patterns: RegExp[];
}

/** There is no rule for passwords, because only the server knows which ones it accepts. */
const rules: Partial<Record<NonNullable<ValidSettings["type"]>, Rule>> = {
  mobile: { name: "手机号码", patterns: [/^1[3-9]\d{9}$/] },
  email: { name: "邮箱地址", patterns: [/^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/] },
  IDNum: {
    name: "身份证号码",
    patterns: [
      /^[1-9]\d{5}(18|19|20)\d{2}(0[1-9]|1[0-2])(0[1-9]|[12]\d|3[01])\d{3}[\dXx]$/,
      // Cards from before 2000 have two digits for the year and no check digit.
      /^[1-9]\d{7}(0[1-9]|1[0-2])(0[1-9]|[12]\d|3[01])\d{3}$/,
    ],
  },
};

export function checkText(text: string, { type, nullable = true, hint, field }: ValidSettings = {}): ValidResult {
  const rule = type && rules[type];
  const name = field || rule?.name || "内容";
  const refuse = (msg: string): ValidResult => ({ validable: true, valid: false, msg: hint || msg });

  if (text.trim() === "") return nullable ? { validable: false } : refuse(`请输入${name}`);
  if (rule && !rule.patterns.some((pattern) => pattern.test(text))) return refuse(`请输入正确的${name}`);
  return { validable: false };
}

import { objectUtils } from "@/common";
import { VALID_TYPE } from "./VALID_TYPE";

const { isTel, strLen } = objectUtils;

/** Lengths are weighted: a Chinese character counts two, a letter or digit one. */
export interface InputRule {
  validType?: keyof typeof VALID_TYPE;
  validMinLength?: number;
  /** Limits what can be typed, under the rule LENGTH only. */
  validMaxLength?: number | string;
  /** True: an empty value isn't valid. */
  validNull?: boolean;
  /** What the rule CUSTOM looks for, as the source of a regular expression. */
  validReg?: string;
  /** Begins the message about a text that is too short. */
  hint?: string;
  /** Takes the place of that message, and of those of the rules TEL and CUSTOM. */
  validHint?: string;
}

const isPhone = (text: string) => /^1[3-8]\d{9}$/.test(text);

/** Takes no point before the at sign. */
const isEmail = (text: string) => /^[\w-]+@[\w-]+(\.[\w-]{1,4}){1,4}$/.test(text);

const kinds = {
  [VALID_TYPE.EMAIL]: { name: "邮箱地址", isValid: isEmail },
  [VALID_TYPE.PHONE]: { name: "手机号码", isValid: isPhone },
  [VALID_TYPE.TEL]: { name: "手机号码", isValid: isTel },
};

/** Whether the properties say enough to check anything. */
export function canValid({ validType, validMinLength, validMaxLength, validReg }: InputRule): boolean {
  if (validType === VALID_TYPE.LENGTH) return validMinLength !== undefined || validMaxLength !== undefined;
  if (validType === VALID_TYPE.CUSTOM) return validReg !== undefined;
  return validType !== undefined;
}

/** What is wrong with the text, if anything. */
export function findFault(text: string, rule: InputRule): string | undefined {
  const { validType, validReg, validHint } = rule;
  if (!validType || !canValid(rule)) return undefined;
  if (validType === VALID_TYPE.CUSTOM) return new RegExp(validReg ?? "").test(text) ? undefined : validHint || "格式不正确";
  return (validType !== VALID_TYPE.LENGTH && faultOfKind(text, validType, rule)) || faultOfLength(text, rule);
}

function faultOfKind(text: string, type: keyof typeof kinds, { validNull, validHint }: InputRule): string | undefined {
  const { name, isValid } = kinds[type];
  if (text ? isValid(text) : !validNull) return undefined;
  return (type === VALID_TYPE.TEL && validHint) || (text ? `请输入正确的${name}` : `请输入${name}`);
}

function faultOfLength(text: string, { validMinLength = 0, hint = "", validHint }: InputRule): string | undefined {
  if (strLen(text) >= validMinLength) return undefined;
  return validHint || `${hint}至少需要${validMinLength / 2}个汉字或${validMinLength}个字母`;
}

export const isTooLong = (text: string, { validType, validMaxLength }: InputRule) =>
  validType === VALID_TYPE.LENGTH && validMaxLength !== undefined && strLen(text) > Number.parseInt(String(validMaxLength), 10);

import { objectUtils } from "@/common";
import { VALID_TYPE } from "./VALID_TYPE";

const { isTel, strLen } = objectUtils;

/** Lengths are weighted: a Chinese character counts as two, a letter or digit as one. */
export interface InputRule {
  validType?: keyof typeof VALID_TYPE;
  validMinLength?: number;
  /** Limits the typed text. Only used by the rule LENGTH. */
  validMaxLength?: number | string;
  /** If true, an empty value is invalid. */
  validNull?: boolean;
  /** The source of the regular expression for the rule CUSTOM. */
  validReg?: string;
  /** The start of the message for a text that is too short. */
  hint?: string;
  /** Replaces the whole message for a text that is too short, and the messages of the rules TEL and CUSTOM. */
  validHint?: string;
}

const isPhone = (text: string) => /^1[3-8]\d{9}$/.test(text);

/** Addresses with a point before the at sign aren't accepted. */
const isEmail = (text: string) => /^[\w-]+@[\w-]+(\.[\w-]{1,4}){1,4}$/.test(text);

const kinds = {
  [VALID_TYPE.EMAIL]: { name: "邮箱地址", isValid: isEmail },
  [VALID_TYPE.PHONE]: { name: "手机号码", isValid: isPhone },
  [VALID_TYPE.TEL]: { name: "手机号码", isValid: isTel },
};

/** Returns whether the rule has everything that a check needs. */
export function canValid({ validType, validMinLength, validMaxLength, validReg }: InputRule): boolean {
  if (validType === VALID_TYPE.LENGTH) return validMinLength !== undefined || validMaxLength !== undefined;
  if (validType === VALID_TYPE.CUSTOM) return validReg !== undefined;
  return validType !== undefined;
}

/** Returns the error message for a text, or undefined if it is valid. */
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

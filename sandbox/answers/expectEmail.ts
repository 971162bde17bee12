import { refuse } from "../platform/Refusal";

export const expectEmail = (address: string): string => (/^[^@\s]+@[^@\s]+\.[^@\s]+$/.test(address) ? address : refuse("邮箱格式不正确"));

import { asString } from "@/common/outsideValues";
import { refuse } from "../../platform/Refusal";

export function expectEmail(sent: unknown): string {
  const address = asString(sent) ?? "";
  return /^[^@\s]+@[^@\s.]+(\.[^@\s.]+)+$/.test(address) ? address : refuse("邮箱格式不正确");
}

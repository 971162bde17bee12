/** What a call answers when no usable reply came. */
export interface Failure {
  success: false;
  msg: string;
}

export function failure(error: unknown): Failure {
  const msg = error instanceof Error ? error.message : "";
  return { success: false, msg: msg || "服务器出错,请稍后再试" };
}

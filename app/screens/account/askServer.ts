import type { ApiResult } from "@/net/call";
import type { Screen } from "@/uiKit";

type Asking = Pick<Screen, "showLoading" | "hideLoading" | "showToast">;

/** Shows that the server is being asked, and says why when it refuses. */
export async function askServer<Data>(screen: Asking, call: Promise<ApiResult<Data>>): Promise<ApiResult<Data>> {
  screen.showLoading();
  const result = await call;
  screen.hideLoading();
  if (!result.success) screen.showToast(result.msg);
  return result;
}

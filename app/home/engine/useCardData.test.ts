import { act, renderHook } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { retryAll } from "@/common/retryAll";
import type { ApiResult } from "@/net/call";
import { useCardData } from "./useCardData";

it("reloads missing data at the next retry, but not data that have loaded", async () => {
  const load = vi.fn<() => Promise<ApiResult<string[]>>>(async () => ({ success: true, data: ["年末沙龙"] }));
  load.mockResolvedValueOnce({ success: false });
  const { result } = await act(async () => renderHook(() => useCardData(undefined, load)));
  expect(result.current).toMatchObject({ isPending: false, data: undefined });
  for (let chances = 0; chances < 2; chances += 1) await act(async () => retryAll());
  expect(result.current.data).toEqual(["年末沙龙"]);
  expect(load).toHaveBeenCalledTimes(2);
});

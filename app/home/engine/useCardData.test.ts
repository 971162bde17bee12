import { act, renderHook } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { retryAll } from "@/common/retryAll";
import type { ApiResult } from "@/net/call";
import { useCardData } from "./useCardData";

it("asks again for what couldn't be had as soon as there is another chance, and not for what has come", async () => {
  const load = vi.fn<() => Promise<ApiResult<string[]>>>(async () => ({ success: true, data: ["年末沙龙"] }));
  load.mockResolvedValueOnce({ success: false });
  const { result } = await act(async () => renderHook(() => useCardData(undefined, load)));
  expect(result.current).toMatchObject({ isPending: false, data: undefined });
  for (let chances = 0; chances < 2; chances += 1) await act(async () => retryAll());
  expect(result.current.data).toEqual(["年末沙龙"]);
  expect(load).toHaveBeenCalledTimes(2);
});

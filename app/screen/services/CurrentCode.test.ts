import { expect, it, vi } from "vitest";
import { answerOf } from "@/net/answerOf";
import { CurrentCode } from "./CurrentCode";
import { StartedShare } from "./StartedShare";

it("keeps a code with its own share until there is another one", async () => {
  const shares = ["s1", "s2", "s3"].map((id) => new StartedShare(id));
  const make = vi.fn<(share: StartedShare) => Promise<{ success: boolean; data?: string }>>(async ({ id }) =>
    id === "s2" ? { success: false } : { success: true, data: `code of ${id}` },
  );
  const forceUpdate = vi.fn<(drawn?: () => void) => void>((drawn) => drawn?.());
  const code = new CurrentCode(
    {
      startShare: async () => shares.shift()!,
      askServer: async (call, ...args) => answerOf(await call(...args)),
      untilHad: (load) => void load(),
      forceUpdate,
    },
    make,
  );
  for (const [shown, times] of [
    ["s1", 1],
    ["s1", 1],
    ["s3", 2],
  ] as const) {
    await code.renew();
    expect(code.current).toMatchObject({ picture: `code of ${shown}`, share: { id: shown } });
    expect(forceUpdate).toHaveBeenCalledTimes(times);
  }
});

/*
 * Checks that a slow lookup, started by confirming one enterprise, neither replaces another one
 * chosen meanwhile nor opens the sign-in. The order of the steps matters: the first lookup fails,
 * the second stays open, another enterprise is stored and shown, and only then does the old reply
 * arrive.
 */
import { act, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { api, global, screenName, storage } from "@/common";
import type { EnterpriseInfo } from "@/common/EnterpriseInfo";
import type { ApiResult } from "@/net/call";
import { fakeNavigator, press, renderAsync, spaceOutTaps } from "@tests/support/screens";
import { EnterpriseCode } from "./EnterpriseCode";

const enterprise = (shortBy: string) => ({ shortCode: shortBy, shortBy, domainAddr: "https://a.cn", investorAddr: "https://b.cn" });

it("opens no sign-in if the adviser chooses another enterprise before the reply", async () => {
  spaceOutTaps();
  let reply = (_info: ApiResult<EnterpriseInfo>) => {};
  // The failure leaves the enterprise without its addresses, so confirming it has to look it up
  // again.
  vi.spyOn(api, "getEnterpriseInfoByShortCode")
    .mockResolvedValueOnce({ success: false })
    .mockReturnValue(new Promise((resolve) => void (reply = resolve)));
  const push = vi.spyOn(EnterpriseCode.prototype, "pushModal").mockReturnValue();
  let isInFront = true;
  await renderAsync(<EnterpriseCode navigator={fakeNavigator({ isInFront: () => isInFront })} />);
  await press("确定");
  await press("更换企业");
  isInFront = false;
  await storage.save(global.STORAGE_GLOBAL_ENTERPRISE_INFO, enterprise("天维"));
  // Takes the callback from the parameters of the first push, as the search screen would receive
  // it.
  const [[, { onRefresh }]] = push.mock.calls as unknown as [[string, { onRefresh: () => Promise<void> }]];
  await act(onRefresh);
  await act(async () => reply({ success: true, data: enterprise("海川") }));
  dom.getByRole("heading", { name: "天维" });
  expect(push.mock.calls.map(([name]) => name)).toEqual([screenName.USER_ENTERPRISE_SEARCH]);
});

// @vitest-environment node
import { expect, it } from "vitest";
import type { BrowseRecord } from "@/net/records/BrowseRecord";
import type { Page } from "@/net/records/Page";
import { recordVisit } from "../../changes/recordVisit";
import { requestBy } from "../../platform/requestBy";
import { shares } from "../shares";
import { browseRecords } from "./browseRecords";

it("counts how often a visitor has opened the same paper, also through an entry of the moments", () => {
  const request = requestBy();
  const { state } = request;
  const [today, yesterday] = state.headlines.map(({ id }) => id);
  const moment = {
    "respondent.realm": "CONTENT",
    "respondent.entityId": 1,
    "association.realm": "HEADLINE",
    "association.entityId": today,
  } as const;
  shares.momentForward!({ id: "moment", type: "SHARE_MOMENTS", ...moment }, request);
  for (const id of [today, yesterday]) {
    shares.momentForward!({ id: `paper${id}`, type: "SHARE_CHAT", "respondent.realm": "HEADLINE", "respondent.entityId": id }, request);
  }
  const visit = recordVisit(state, "moment")!;
  for (const [index, id] of [today, yesterday].entries()) {
    state.visits.push({ ...visit, viewId: visit.viewId + 1 + index, shareId: `paper${id}`, time: visit.time + 1 + index });
  }
  const { content } = browseRecords.getMarketClueList!({ wechatInfoId: String(visit.visitorId) }, request) as Page<BrowseRecord>;
  expect(content!.map(({ realm, accessCount }) => [realm, accessCount])).toEqual([
    ["HEADLINE", 1],
    ["HEADLINE", 2],
    ["CONTENT", 2],
  ]);
});

// @vitest-environment node
import { expect, it } from "vitest";
import type { MomentsPost } from "@/net/records/MomentsPost";
import { requestBy } from "../../platform/requestBy";
import { example } from "../../seed/examples";
import { shares } from "../shares";
import { posts } from "./posts";

it("counts each adviser who has forwarded a post once, and shows the time only to her", () => {
  const own = requestBy();
  const colleagues = requestBy(example.colleague.id, own.platform);
  const pageFor = (request: typeof own) => (posts.listMomentsRecommendation!({}, request) as { content: MomentsPost[] }).content;
  const before = pageFor(own).find(({ timeShared }) => !timeShared)!;
  const postFor = (request: typeof own) => pageFor(request).find(({ id }) => id === before.id)!;
  const seen = postFor(colleagues);
  for (const _ of [1, 2]) shares.momentForward!({ type: "SHARE", "respondent.realm": "CONTENT", "respondent.entityId": before.id }, own);
  expect(postFor(own)).toEqual({
    ...before,
    shareNumber: before.shareNumber! + 1,
    userName: "林晓峰 转发过",
    timeShared: expect.any(String),
  });
  expect(postFor(colleagues)).toEqual({ ...seen, shareNumber: seen.shareNumber! + 1 });
});

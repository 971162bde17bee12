// @vitest-environment node
import { expect, it } from "vitest";
import { enumType } from "@/common/enumType";
import type { MyInfo } from "@/net/calls/adviser";
import { adviserCard } from "../../pages/adviserCard";
import { requestBy } from "../../platform/requestBy";
import { example } from "../../seed/examples";
import { adviser } from "./adviser";

it("changes only those texts on the card that its configuration allows", () => {
  const request = requestBy();
  const { position } = request.adviser;
  // Read before the update, because these values must survive it.
  const { enterpirseName, introduction, positionName } = adviser.getMyInfo!({}, request) as MyInfo;
  // Covers three cases in one record: a company name that must be ignored, an empty text that
  // becomes null, and a number that comes back as the text "260".
  const card = { positionDesc: "家族办公室合伙人", enterpirseName: "别家公司", honors: "", weChatID: "lin_2027", customerNum: 260 };
  adviser.updateMyCard!(card, request);

  // The saved values follow ...card, so they replace the company name that was sent.
  expect(adviser.getMyInfo!({}, request)).toMatchObject({
    ...card,
    enterpirseName,
    introduction,
    positionName,
    honors: null,
    customerNum: "260",
  });
  expect(adviserCard(request.adviser)).toContain(card.positionDesc);
  // The new position is only for the card. Comparisons with colleagues still use the old one.
  expect(request.adviser.position).toBe(position);
  expect(() => adviser.updateMyCard!({ email: "abc" }, request)).toThrow("邮箱格式不正确");
});

it("returns the status of an adviser who waits for approval, but refuses any changes", () => {
  const request = requestBy(example.adviserUnderReview.id);
  expect(adviser.getMyInfo!({}, request)).toMatchObject({ status: enumType.independentAdviserStatus.APPLY });
  // The address is well formed, so the format check can't be what refuses it. Reading works
  // because getMyInfo takes request.caller, whereas updateMyCard takes request.adviser.
  expect(() => adviser.updateMyCard!({ email: "a@tavix.example" }, request)).toThrow("未通过审核");
});

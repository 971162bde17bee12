// @vitest-environment node
import { expect, it, vi } from "vitest";
import { enumType } from "@/common/enumType";
import { cooperationPage } from "../pages/cooperationPage";
import type { Platform } from "../platform/Platform";
import { requestBy } from "../platform/requestBy";
import { example } from "../seed/examples";
import { messagesOf } from "../selectors/agenda";
import { partnerSignAmount } from "../selectors/partners";
import { cooperation } from "./cooperation";

const { adviser, independentAdviser, colleague, refusedAdviser, adviserUnderReview } = example;
const { SUCCESS, FAILED, DISMISSION } = enumType.independentAdviserStatus;
const open = (platform: Platform, filledIn = {}) => cooperationPage(new URLSearchParams({ faId: adviser.outId, ...filledIn }), platform);

/** Submits the first form with the right captcha. */
function ask(platform: Platform, filledIn: object): string {
  open(platform);
  return open(platform, { ...filledIn, ...platform.verification.outbox.at(-1) });
}

/** Submits both forms with the right captcha and SMS code. */
function join(platform: Platform, filledIn: object): string {
  ask(platform, filledIn);
  return open(platform, { ...filledIn, code: (platform.verification.outbox.at(-1) as { code: string }).code });
}

it("adds up the contracts of a partner, and shows them only to the adviser who invited the partner", () => {
  const value = independentAdviser.id;
  const request = requestBy();
  const totalSignAmount = partnerSignAmount(request.state, independentAdviser);
  expect(totalSignAmount).toBeGreaterThan(0);
  expect(cooperation.getMyIfaReservation!({}, request)).toMatchObject({
    totalCount: 1,
    list: [{ id: value, name: "周明远", mobile: independentAdviser.mobile, totalSignAmount }],
  });
  expect(cooperation.getMyIfaDetail!({ value }, request)).toMatchObject({ totalSignAmount, sourceStr: "合作邀请" });
  expect(cooperation.getMyIfaReservation!({}, requestBy(colleague.id))).toMatchObject({ totalCount: 0 });
  expect(() => cooperation.getMyIfaDetail!({ value }, requestBy(colleague.id))).toThrow("未与您合作");
});

it("lets a guest accept an invitation once, and notifies the adviser who sent it", () => {
  const request = requestBy();
  const { platform, state } = request;
  const reminders = () => messagesOf(state, adviser.id).filter(({ type }) => type === enumType.MessageType.COOPERATE_REMIND);
  const before = reminders().length;
  const push = vi.spyOn(platform.push, "send");
  const guest = { name: "沈<b>", mobile: "13900000001" };
  expect(open(platform)).toContain("林晓峰诚邀您加入天维财富管理有限公司");
  for (let time = 0; time < 2; time++)
    expect(join(platform, { ...guest, mobile: "+86 139-0000-0001" })).toContain("您已成为林晓峰的合作咨询顾问");

  const joined = { name: guest.name, mobile: guest.mobile, totalSignAmount: 0 };
  expect(cooperation.getMyIfaReservation!({}, request)).toMatchObject({ totalCount: 2, list: [joined, { name: "周明远" }] });
  expect(reminders()).toHaveLength(before + 1);
  const { memo, params } = reminders()[0]!;
  const extra = { noticeType: enumType.pushType.COOPERATE_REMIND, content: memo, ...params };
  expect(push.mock.calls).toEqual([[request.session!.token, "DidReceiveMessage", { extra }]]);
  const { id, name } = params;
  expect(cooperation.getMyIfaDetail!({ value: Number(id) }, request)).toMatchObject({ name, mobile: guest.mobile });
});

const guest = { name: "沈嘉", mobile: "13900000001" };

it("shows new partners what is left to do before they can use the app", () => {
  const { platform, state } = requestBy();
  const accept = (mobile: string) => join(platform, { ...guest, mobile });
  expect(accept(guest.mobile)).toContain("并完成实名认证，审核通过后即可使用");
  expect(accept(adviserUnderReview.mobile)).toMatch(/登录顾问工作台，审核通过后即可使用/);
  state.advisers.find(({ mobile }) => mobile === adviserUnderReview.mobile)!.status = SUCCESS;
  expect(accept(adviserUnderReview.mobile)).toMatch(/登录顾问工作台即可使用/);
});

it("leaves out refused partners, and invalidates the invitations of an adviser who has left", () => {
  const request = requestBy();
  const { platform, state } = request;
  join(platform, guest);
  const partners = () => cooperation.getMyIfaReservation!({}, request);
  const messages = () => messagesOf(state, adviser.id).filter(({ memo }) => memo.includes(guest.name));
  expect(partners()).toMatchObject({ totalCount: 2 });
  expect(messages()).toHaveLength(1);
  state.advisers.at(-1)!.status = FAILED;
  expect(partners()).toMatchObject({ totalCount: 1 });
  expect(messages()).toEqual([]);
  request.adviser.status = DISMISSION;
  expect(open(platform)).toContain("内容已失效");
});

it.each([
  ["an invalid number", { ...guest, mobile: "139" }, ask, "请输入正确的手机号"],
  ["no name", { ...guest, name: "" }, ask, "请输入姓名"],
  ["a wrong captcha", { ...guest, captcha: "0" }, open, "图文验证码错误或已过期"],
  ["a wrong SMS code", { ...guest, code: "0" }, open, "短信验证码错误或已过期"],
  ["a colleague", { name: "郑鹏飞", mobile: colleague.mobile }, join, "无需邀请"],
  ["a refused account", { name: "马立新", mobile: refusedAdviser.mobile }, join, "未通过审核"],
])("refuses an invitation with %s, and keeps the typed values", (_case, filledIn, send, problem) => {
  const request = requestBy();
  const page = send(request.platform, filledIn);
  expect(page).toContain(problem);
  expect(page).toContain(`value="${filledIn.mobile}"`);
  expect(cooperation.getMyIfaReservation!({}, request)).toMatchObject({ totalCount: 1 });
});

/*
 * Takes a sign-up through its three screens: creating it, viewing it and editing its remarks. The
 * server calls are stubbed, often with a failure first and a success afterwards, so that one test
 * covers both the message and the repeated attempt. Navigation is replaced by spies on the
 * screens' prototypes, so no other screen opens and a test calls the customer picker's `callBack`
 * itself.
 */
import { act, fireEvent, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { screenName } from "@/common";
import { api } from "@/net/api";
import { invalidate } from "@/net/liveData";
import type { Customer } from "@/net/records/Customer";
import type { ActivityEnrollment } from "@/net/records/SignupRecord";
import { renderAsync, mockCall, press, spaceOutTaps } from "@tests/support/screens";
import { Enrollment } from "./Enrollment";
import { EnrollmentEdit } from "./EnrollmentEdit";
import { EnrollmentInfo } from "./EnrollmentInfo";

/**
 * The change is wrapped in an async `act`, so that the state updates it causes are finished before
 * the next step reads the screen.
 */
const type = (field: string, text: string) =>
  act(async () => void fireEvent.change(dom.getByLabelText(field), { target: { value: text } }));
const valueOf = (field: string) => dom.getByLabelText<HTMLInputElement>(field).value;

beforeEach(spaceOutTaps);

it("requires a customer and at most 1000 people, and keeps the input after a refusal", async () => {
  // The first application is refused and the later ones succeed. The validation errors below must
  // not reach the server, or they would use up the refusal.
  const apply = vi.spyOn(api, "activityApply").mockResolvedValueOnce({ success: false }).mockResolvedValue({ success: true });
  const push = vi.spyOn(Enrollment.prototype, "pushModal").mockReturnValue();
  const back = vi.spyOn(Enrollment.prototype, "back").mockReturnValue();
  await renderAsync(<Enrollment activityId="HD1" />);
  await press("报名");
  // The text appears in the error message and as the field's placeholder.
  expect(dom.getAllByText("请选择客户")).toHaveLength(2);

  await type("姓名", "王太太");
  await press(/^客户/);
  // Picks the customer in place of the real list, through the callback that the screen handed to
  // `pushModal`.
  const [, { callBack }] = push.mock.lastCall as unknown as [string, { callBack: (customer: Customer) => void }];
  await act(async () => callBack({ id: 1002, name: "" }));
  dom.getByText("未实名");
  // Full-width digits with a unit behind them. `Number.parseInt` can't read such digits and would
  // return NaN, which is not above 1000, so the message appears only if the field has converted
  // the text to plain digits.
  await type("参与人数", "１００１人");
  await press("报名");
  dom.getByText("参会人数最多1000人");
  expect(apply).not.toHaveBeenCalled();

  // Exactly 1000 people are allowed. The trailing point stays in the field but is removed from
  // what is sent.
  await type("参与人数", "1000.");
  await press("报名");
  dom.getByText("报名失败");
  expect([valueOf("姓名"), valueOf("参与人数")]).toEqual(["王太太", "1000."]);
  await press("报名");
  // The press before this one succeeded, so this one must send nothing: two calls are expected for
  // three presses. The note was never filled in and is therefore sent as null.
  await press("报名");
  const sent = { acNo: "HD1", customerId: 1002, remarkName: "王太太", remarkNumber: "1000", signUpDes: null };
  expect(apply.mock.calls).toEqual([[sent], [sent]]);
  dom.getByText("报名成功");
  await vi.waitFor(() => expect(back).toHaveBeenCalledOnce());
});

it("reports a missing activity before other errors", async () => {
  await renderAsync(<Enrollment activityId="" />);
  await press("报名");
  expect(dom.getByText("活动id为空")).toBeDefined();
});

const pending: ActivityEnrollment = { id: 7, remarkName: "王建国", remarkNumber: "2", signUpDes: "靠前的座位", signupStatus: "PENDING" };

it("shows the remarks, which can be changed until the organisers approve the sign-up", async () => {
  const load = vi.fn<typeof api.activitySignUpInfo>().mockResolvedValueOnce({ success: false });
  mockCall("activitySignUpInfo", load);
  load.mockResolvedValueOnce({ success: true, data: pending });
  // From the third load on, the sign-up is approved and has no remarks. If the edit button loaded
  // the record again, it would get this reply and open nothing.
  load.mockResolvedValue({ success: true, data: { id: 7, signupStatus: "PASSED" } });
  const show = vi.spyOn(EnrollmentInfo.prototype, "showModal").mockReturnValue();
  await renderAsync(<EnrollmentInfo id={7} />);
  dom.getByText("加载报名信息失败");
  await press(/点击重试/);
  for (const text of ["王建国", "2", "靠前的座位"]) dom.getByText(text);

  await press("编辑");
  expect(show.mock.lastCall).toEqual([screenName.DISCOVERY_ACTIVITY_ENROLLMENT_EDIT, { data: pending }]);
  // Makes the screen load again, which yields the approved sign-up: the three remarks become
  // dashes and the edit button disappears.
  await act(async () => invalidate("activitySignUpInfo"));
  expect(dom.getAllByText("-")).toHaveLength(3);
  expect(dom.queryByRole("button", { name: "编辑" })).toBeNull();
});

it("saves the remarks, and closes only after a success", async () => {
  const update = vi.spyOn(api, "activitySignUpInfoUpdate").mockResolvedValueOnce({ success: false }).mockResolvedValue({ success: true });
  const back = vi.spyOn(EnrollmentEdit.prototype, "back").mockReturnValue();
  // Some servers return `remarkNumber` as a number.
  const data = { ...pending, remarkNumber: 2 as never };
  await renderAsync(<EnrollmentEdit data={data} />);
  // These 23 characters exceed the limit of 20 on the sign-up screen. The edit screen passes no
  // limit, so the whole name must be sent.
  await type("姓名", "一个比报名时允许的二十个字还要长一些的客户姓名");
  // A cleared note is sent as an empty string, unlike one that was never filled in, which is sent
  // as null.
  await type("报名说明", "");
  await press("保存");
  dom.getByText("修改报名信息失败");
  await press("保存");
  const sent = { id: 7, remarkName: "一个比报名时允许的二十个字还要长一些的客户姓名", remarkNumber: "2", signUpDes: "" };
  expect(update.mock.lastCall).toEqual([sent]);
  dom.getByText("修改成功");
  await vi.waitFor(() => expect(back).toHaveBeenCalledOnce());
});

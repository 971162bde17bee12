/*
 * Renders the card with sample reservations and checks it from outside: the whole text it shows,
 * the buttons it offers, and what its handlers receive. The first two tests are tables whose rows
 * hold an expected result, a reservation and an optional mode, which is spread into the props. The
 * last test presses buttons, then draws the same card again with another status.
 */
import { fireEvent, render } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { enumType } from "@/common/enumType";
import type { Reservation } from "@/net/records/Reservation";
import { Appoint } from "./Appoint";
import type { AppointMode } from "./AppointMode";

const { KRO, BUSINESS, INSURANCE } = enumType.reservationType.reservationCategory;
const { OVERSEAS_INVEST } = enumType.productType;
/**
 * A JSON text, as the services send it, so the expected name and mobile number appear only if the
 * card parses it. Some rows below give `productInfo` as an object instead, which has to work as
 * well.
 */
const customerInfo = JSON.stringify({ id: 1, name: "王建国", mobile: "138" });
/**
 * The expected texts keep the time of day of `createTime` but only the date of the other two.
 */
const dates = { createTime: "2026-03-05 10:20:30", reservationDate: "2026-03-06 00:00:00", signDate: "2026-03-07 00:00:00" };

/**
 * `textContent` joins the texts without separators, so an expected text runs from title and number
 * through figures and rows to the buttons. In a figure the value precedes its name, as in
 * "30预约额度(万元)".
 */
const renderText = (data: Reservation, mode?: AppointMode) => render(<Appoint data={data} {...mode} />).container.textContent;

// The second row has no category and so counts as an investment. Its `businessStatus` 4 means
// signed, which adds the third figure and the signing date and removes the files. Being overseas,
// it shows `foreignSignAmount` 49 as the signed amount and `signAmount` 3500000 as the equivalent
// in yuan. The last row has two names for the customer, and the disclosure mode must pick 李景行 over
// the one in `customerInfo`.
it.each<[text: string, reservation: Reservation, mode?: AppointMode]>([
  [
    "稳盈预约单号：YY1王建国预约客户30预约额度(万元)提交时间2026-03-05 10:20:30预购时间2026-03-06联系方式138相关附件查看备注信息无当前状态待签约",
    {
      no: "YY1",
      category: KRO,
      status: 1,
      businessStatus: 2,
      businessStatusName: "待签约",
      unit: 2,
      reservationAmount: 30,
      customerInfo,
      ...dates,
      productInfo: JSON.stringify({ name: "稳盈" }),
    },
  ],
  [
    "-预约单号：--预约客户50预约额度(万美元)49实际签约金额(万美元)折合人民币3500000元提交时间-预购时间-联系方式-备注信息无签约日期-当前状态-",
    {
      businessStatus: 4,
      reservationAmount: 50,
      signAmount: 3_500_000,
      foreignSignAmount: 49,
      unit: 3,
      currency: 2,
      productInfo: { categoryProperty: OVERSEAS_INVEST },
    },
  ],
  [
    "夏令营预约单号：-王建国预约客户100价格(万元)8成交金额(元)提交时间2026-03-05 10:20:30联系方式138备注信息带孩子签约日期2026-03-07当前状态已签约",
    {
      category: BUSINESS,
      status: 3,
      businessStatus: 6,
      businessStatusName: "已签约",
      signAmount: 8,
      memo: "带孩子",
      customerInfo,
      ...dates,
      productInfo: { name: "夏令营", price: "100万元" },
    },
  ],
  [
    "-预约单号：--预约客户-价格提交时间-联系方式-备注信息无当前状态-不成功原因客户出国删除",
    { category: BUSINESS, status: -1, businessStatus: 2, rejectReason: "客户出国", productInfo: "不是 JSON" },
  ],
  [
    "康佑预约单号：-王建国预约客户预约单创建时间-投保人姓名-被保人姓名王小宝状态-备注信息-完善预约信息",
    { category: INSURANCE, businessStatus: 1, productInfo: { name: "康佑" }, customerInfo, otherInfo: '{"insuredName":"王小宝"}' },
  ],
  [
    "稳盈预约单号：-李景行预约客户50预约额度(万美元)3500000实际签约金额(元)提交时间-预购时间-联系方式139备注信息无签约日期当前状态回款中",
    {
      status: 4,
      productName: "稳盈",
      customerName: "李景行",
      mobile: "139",
      reservationAmount: 50,
      currentUnit: "万美元",
      signAmountForeignCurrency: 3_500_000,
      customerInfo,
    },
    { isDisclosure: true, isInvatations: true },
  ],
])("shows %s", (text, reservation, mode) => {
  // An exact comparison, so an additional row, a lost button or a changed order fails too.
  expect(renderText(reservation, mode)).toBe(text);
});

// The same number means different things by category: `businessStatus` 0 offers three buttons for
// an investment, two for an insurance and none for a business order. Category 4 stands for the
// categories without rules of their own, which are treated as investments. The last two rows show
// that a mode can take away buttons that the status would allow.
it.each<[buttons: string[], reservation: Reservation, mode?: AppointMode]>([
  [["受理", "修改", "拒绝"], { category: KRO, businessStatus: 0 }],
  [["受理", "修改", "拒绝"], { category: 4, businessStatus: 0 }],
  [["拒绝"], { businessStatus: 1 }],
  [[], { businessStatus: 2 }],
  [["删除"], { businessStatus: -1 }],
  [["受理", "修改", "拒绝"], { category: BUSINESS, businessStatus: 3 }],
  [["拒绝"], { category: BUSINESS, businessStatus: 4 }],
  [[], { category: BUSINESS, businessStatus: 0 }],
  [["受理", "拒绝"], { category: INSURANCE, businessStatus: 0 }],
  [[], { category: INSURANCE, businessStatus: 1 }],
  [["上传资料"], { category: INSURANCE, businessStatus: 1, otherInfo: { policyState: "POLICY_UNDERWRITING_FAIL" } }],
  [[], { category: INSURANCE, businessStatus: 1, otherInfo: { policyState: "POLICY_PAYMENT_WAITING" } }],
  [["删除"], { category: INSURANCE, businessStatus: 3 }],
  [[], { businessStatus: 0 }, { independent: true }],
  [[], { businessStatus: 0, status: 0 }, { isDisclosure: true }],
])("offers %j", (buttons, reservation, mode) => {
  const { queryAllByRole } = render(<Appoint data={reservation} {...mode} />);
  // The number in the contact row would be a button as well, but these reservations have no
  // customer, so it can't disturb the list.
  const names = queryAllByRole("button").map(({ textContent }) => textContent);
  // 查看 belongs to the row of files and not to the actions, so it is dropped. The order of the
  // others counts.
  expect(names.filter((name) => name !== "查看")).toEqual(buttons);
});

it("shows the files of a handled reservation only with `showAttachment`, and passes on the parsed reservation", () => {
  const handleAppoint = vi.fn<(reservation: Reservation) => void>();
  const callMobile = vi.fn<(number: string) => void>();
  const checkAttachment = vi.fn<(kroId?: number) => void>();
  // Without a category this is an investment, and status 0 is an open one, so both the accept
  // button and the files are there.
  const data = { businessStatus: 0, customerInfo, otherInfo: '{"kroId":7}' };
  const presses = { handleAppoint, callMobile, checkAttachment };
  const { getByRole, queryByRole, rerender } = render(<Appoint data={data} {...presses} />);
  for (const name of ["受理", "138", "查看"]) fireEvent.click(getByRole("button", { name }));
  // The card received texts, but the handler has to get objects.
  expect(handleAppoint.mock.calls[0]![0]).toMatchObject({ customerInfo: { name: "王建国" }, otherInfo: { kroId: 7 } });
  // Comparing all calls also proves that each handler ran exactly once.
  expect([callMobile.mock.calls, checkAttachment.mock.calls]).toEqual([[["138"]], [[7]]]);

  // Status 3 is a signed investment, whose files stay hidden unless the option is set.
  rerender(<Appoint data={{ ...data, businessStatus: 3 }} />);
  expect(queryByRole("button", { name: "查看" })).toBeNull();
  rerender(<Appoint data={{ ...data, businessStatus: 3 }} showAttachment />);
  // `getByRole` throws if there is no such button, so this line is a check in itself.
  getByRole("button", { name: "查看" });
});

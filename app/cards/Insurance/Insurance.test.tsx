/*
 * Checks when the insurance card shows its highest rate, and that its two buttons work apart from
 * each other. The second test follows a press on the rate from the signed-in user through the
 * request to the table that the selector receives.
 */
import { fireEvent, render, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { api } from "@/common";
import type { Selector } from "@/components/ModalSelector/Selector";
import type { InsuranceProduct } from "@/net/records/InsuranceProduct";
import { Screen } from "@/uiKit";
import { signIn } from "@tests/support/screens";
import { Insurance } from "./Insurance";

const product: InsuranceProduct = { productId: 7, productName: "康佑一生", referencePremiumDisplay: "9 万元/年起", maxRate: 32.5 };

// The rate needs both a truthy `showRate` and a `maxRate` above 0. The server may send `showRate`
// as the number 0, which must not turn up as text in the card.
it.each<[what: string, changed: Partial<InsuranceProduct>, text: string]>([
  ["no rate unless the list allows it", {}, "康佑一生9 万元/年起"],
  ["the rate if the list allows it", { showRate: true }, "康佑一生9 万元/年起最高服务费率：32.5%"],
  ["no rate of 0", { showRate: true, maxRate: 0 }, "康佑一生9 万元/年起"],
  ["no rate if the list says 0", { showRate: 0 }, "康佑一生9 万元/年起"],
  ["no mark without a premium", { referencePremiumDisplay: "", productLightSpot: "多次赔付" }, "康佑一生多次赔付"],
])("shows %s", (_what, changed, text) => {
  expect(render(<Insurance insurance={{ ...product, ...changed }} onPress={() => {}} />).container.textContent).toBe(text);
});

it("opens the table of the rates without opening the product", async () => {
  // The press reads the stored user for its `entId`, so without signing in there would be no
  // request.
  await signIn();
  // Covers the forms a rate can take: 12.5 gives "12.5%", the text "3" gives "3%", and 0 or a
  // missing rate gives "-". The empty period gives "-年".
  const rateList = [{ paymentPeriod: "", firstServiceCharge: 12.5, secondServiceCharge: 0, thirdServiceCharge: "3" }];
  const loadRates = vi.spyOn(api, "getInsProductRate").mockResolvedValue({ statusCode: 0, data: { productName: "", rateList } });
  const [onPress, showOnBottom] = [vi.fn<(product: InsuranceProduct) => void>(), vi.fn<Selector["showOnBottom"]>()];
  const insurance = { ...product, showRate: true };
  const screen = new Screen({});
  screen.selector = { showOnBottom } as Partial<Selector> as Selector;
  render(<Insurance insurance={insurance} onPress={onPress} screen={screen} />);

  fireEvent.click(dom.getByRole("button", { name: /最高服务费率/ }));
  // The handler waits for the user and the reply before it opens the table, so the test can't
  // check this right after the click.
  await vi.waitFor(() => expect(showOnBottom).toHaveBeenCalledOnce());
  expect(loadRates).toHaveBeenCalledExactlyOnceWith({ entId: 11, productId: 7 });
  expect(onPress).not.toHaveBeenCalled();
  render(showOnBottom.mock.calls[0]![0].component);
  expect(dom.getAllByRole("row").map(({ textContent }) => textContent)).toEqual(["缴费期首年第二年第三年第四年第五年", "-年12.5%-3%--"]);

  fireEvent.click(dom.getByRole("button", { name: "康佑一生" }));
  expect(onPress.mock.calls).toEqual([[insurance]]);
});

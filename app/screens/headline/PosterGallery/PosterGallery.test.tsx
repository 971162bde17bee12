import { act, fireEvent, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { screenName } from "@/common";
import { api } from "@/net/api";
import { renderAsync } from "@tests/support/screens";
import { InsurancePosters } from "./InsurancePosters";
import { PosterGallery } from "./PosterGallery";

const poster = { id: 200001, uri: "/poster.svg" };
const categories = [
  { id: 1, name: "早安" },
  { id: 2, name: "保险", realm: "INS" },
  { id: 3, name: "保险新品", realm: "INS" },
];

const list = vi.fn<typeof api.listPosterByCategory>();
const show = (screen: typeof PosterGallery | typeof InsurancePosters) => {
  const Screen = screen;
  return renderAsync(<Screen />);
};

beforeEach(() => {
  vi.spyOn(api, "listPosterCategory").mockResolvedValue({ success: true, param: { content: categories } });
  vi.spyOn(api, "listPosterByCategory").mockImplementation(
    list.mockReset().mockResolvedValue({ success: true, param: { content: [poster] } }),
  );
});

it("has a tab for each category after the recommended posters, and loads only the first two", async () => {
  const push = vi.spyOn(PosterGallery.prototype, "pushModal").mockReturnValue();
  await show(PosterGallery);
  expect(dom.getAllByRole("tab").map(({ textContent }) => textContent)).toEqual(["推荐", "早安", "保险", "保险新品"]);
  expect(list.mock.calls).toMatchObject([[{ page: 0, recommendation: "RECOMMENDATION" }], [{ page: 0, categoryId: 1 }]]);
  fireEvent.click(dom.getAllByRole("button", { name: "海报1" })[0]!);
  fireEvent.click(dom.getByRole("button", { name: "制作海报" }));
  expect(push.mock.calls).toEqual([[screenName.LEADS_POSTER_PRODUCE, { data: poster }], [screenName.LEADS_POSTER_PRODUCE]]);
});

it("shows the recommended posters before the categories have loaded, and if they can't be loaded", async () => {
  let arrive = (_reply: object) => {};
  vi.mocked(api.listPosterCategory).mockReturnValue(new Promise((resolve) => (arrive = resolve)));
  await show(PosterGallery);
  const poster1 = dom.getByRole("button", { name: "海报1" });
  await act(async () => arrive({ success: false, msg: "服务繁忙" }));
  dom.getByText("服务繁忙");
  expect(poster1.isConnected).toBe(true);
});

it("shows the posters of the last insurance category, and opens them as a task of the insurance helper", async () => {
  const push = vi.spyOn(InsurancePosters.prototype, "pushModal").mockReturnValue();
  await show(InsurancePosters);
  expect(list.mock.calls).toMatchObject([[{ categoryId: 3 }]]);
  fireEvent.click(dom.getByRole("button", { name: "海报1" }));
  expect(push).toHaveBeenCalledWith(screenName.LEADS_POSTER_PRODUCE, { data: poster, isInsuranceEntry: true });
});

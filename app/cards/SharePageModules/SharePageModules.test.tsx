import { render, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { press } from "@tests/support/screens";
import { Calendar, Common, Finance, Overview, Product, Stock } from "./SharePageModules";

const spy = () => vi.fn<(...args: unknown[]) => void>();
const items = [
  { id: 1, title: "央行", content: "逆回购", url: "/news/1" },
  { id: 2, title: "消费", content: "回暖" },
];
const finance = { type: "FINANCE", id: 2, title: "财经头条", items } as const;
const quotes = [{ index_name: "000001.SH", now: 1, change: 1, pct_change: 0.1 }];

const buttons = () => dom.queryAllByRole("button").map((button) => button.getAttribute("aria-label") ?? button.textContent);

it("shows the buttons of each block", async () => {
  const [copy, share, show] = [spy(), spy(), spy()];
  const { rerender } = render(<Overview data={{ type: "OVERVIEW", id: 1, title: "速览", items }} onCopy={copy} onHideAction={spy()} />);
  expect(buttons()).toEqual(["复制", "分享速览", "隐藏模块"]);
  await press("复制");
  expect(copy).toHaveBeenCalledExactlyOnceWith(items);

  rerender(<Common data={{ id: 4, title: "要闻", items }} onCardShareAction={share} onShow={show} />);
  expect(buttons()).toEqual(["分享央行", "详情 >", "分享消费"]);
  await press("分享消费");
  await press("详情 >");
  expect([share.mock.calls, show.mock.calls]).toEqual([[[1]], [[items[0]]]]);

  rerender(<Finance data={{ ...finance, items: [...items] }} />);
  expect(buttons()).toEqual(["分享财经头条"]);
  rerender(<Finance data={{ ...finance, editable: true, items: [{ ...items[0]!, templateIdRelated: "TM" }] }} />);
  expect(buttons()).toEqual(["编辑观点", "换一换", "分享财经头条"]);
});

it("draws only the content of a block on a poster", () => {
  const data = { ...finance, editable: true, items: [...items] };
  const { container, rerender } = render(<Finance data={data} user={{ name: "林晓峰" }} posterWidth={289} />);
  expect(container.textContent).toBe("央行逆回购");
  rerender(
    <Finance data={{ ...data, items: [{ ...items[0]!, comments: [{ comment: "看好" }] }] }} user={{ name: "林晓峰" }} posterWidth={289} />,
  );
  expect(container.textContent).toBe("央行逆回购林晓峰看好");
  rerender(<Stock data={{ type: "STOCK", id: 3, title: "行情", date: "2019-05-09", items: quotes }} posterWidth={289} />);
  expect(container.textContent).toBe("上证综指1.00+1.0010.00%05月09日 24点数据");
  expect(buttons()).toEqual([]);
});

it("disables everything in a hidden block except its toggle, which changes with the page's data", async () => {
  const toggle = spy();
  const { rerender } = render(<Calendar data={{ type: "CALENDAR", hide: true }} onHideAction={toggle} />);
  expect(dom.getByText("分享后不展示该模块")).toBeTruthy();
  expect(dom.getByLabelText("分享日历").closest("[inert]")).not.toBeNull();
  await press("显示模块");
  expect(toggle).toHaveBeenCalledOnce();
  expect(dom.getByText("分享后不展示该模块")).toBeTruthy();
  rerender(<Calendar data={{ type: "CALENDAR", hide: false }} onHideAction={toggle} />);
  expect(dom.queryByText("分享后不展示该模块")).toBeNull();
  expect(dom.getByLabelText("分享日历").closest("[inert]")).toBeNull();
});

it("offers to add services if all attached ones have been withdrawn", () => {
  const [change, add] = ["更换推荐服务", "添加推荐服务添加推荐服务后再分享更容易获客哦~"];
  const known = { entry: { realm: "LM", entity: { id: 1, name: "家族办公室" } } } as const;
  const { rerender } = render(<Product data={{ product: [{ entry: { realm: "LM" } }] }} onAdd={spy()} onShow={spy()} />);
  expect(buttons()).toEqual([add]);
  rerender(<Product data={{ product: [{ entry: { realm: "LM" } }, known] }} onAdd={spy()} onShow={spy()} />);
  expect(buttons()[0]).toBe(change);
});

/*
 * Tests action links from the text of the link to the opened screen, through `targetOf` for the
 * created parameters and through `act` for the effects. The later tests check how the address of a
 * web page is completed with the adviser's data. They change shared objects such as `env` and
 * `buildConfig`, of which `beforeEach` sets only some fields again.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { buildConfig } from "@/common/buildConfig";
import { env } from "@/common/env";
import { global } from "@/common/global";
import { screenName } from "@/common/screenName";
import { tabModel } from "@/common/tabModel";
import { api } from "@/net/api";
import { actions } from "@/store";
import { store } from "@/store/store";
import { adviser } from "@tests/support/screens";
import { act, targetOf, type LinkParams } from "./act";

/**
 * The token contains an "&", so a test fails if it is put into an address without escaping.
 */
const user = { ...adviser, id: 7, outId: "fa7", name1: "a+b==", token: "t&t", status: 1, pictureUrl: "https://p/林.png" };
const context = { user, token: user.token };

/**
 * Reduces a screen target to a pair of name and props for short comparisons. Tab targets and
 * refusals pass through unchanged. The default context applies if `params` is omitted, so `{}`
 * stands for nobody signed in.
 */
const opened = async (link: string, params: LinkParams = { context }) => {
  const target = await targetOf(link, params);
  return target && "screen" in target ? [target.screen.screen, target.screen.props] : target;
};
const addressOf = async (link: string, params?: LinkParams) =>
  ((await opened(link, params)) as [string, { source: { uri: string } }])[1].source.uri;

beforeEach(() => {
  env.kro = { ...env.kro, baseH5: "https://own.example", insH5: "https://own.example:8443" };
  global.appSystemVersion = 2;
});

it("creates the parameters of each screen", async () => {
  expect(await opened("action://market/list", { context, title: "营销线索" })).toEqual([
    screenName.LEADS_TRACK_LIST,
    { user, token: user.token, title: "营销线索", data: {} },
  ]);
  // `courseProps` copies the link's data into the course, so the missing `x` shows that an empty
  // parameter is dropped beforehand.
  expect(await opened("action://course/media/detail?id=5&x=")).toEqual([screenName.COLLEGE_VIDEO_DETAIL, { context, course: { id: "5" } }]);
  // The opener's `course` wins over the one built from the link, because `courseProps` spreads the
  // other input last.
  expect(await opened("action://education/topic/detail", { context, course: { id: 8 } })).toMatchObject([
    screenName.EDUCATION_TOPIC_DETAIL,
    { course: { id: 8 } },
  ]);
  expect(await opened("action://content/detail?id=12")).toMatchObject([
    screenName.DISCOVERY_CONTENT_DETAIL,
    { param: { value: "12" }, user },
  ]);
  expect(await opened("action://service/wealth/detail?id=8", { context, title: "财富" })).toEqual([
    screenName.SERVICE_WEALTH_DETAIL,
    { id: "8", context },
  ]);
  expect(await opened("action://nowhere/poster/list")).toEqual([screenName.LEADS_POSTER, {}]);
});

// "insurance/hongkong" ends at a group instead of a route, and "constructor" is a property that
// plain objects inherit, so neither may count as a route.
it.each(["action://nowhere", "action://insurance/hongkong", "action://home/constructor", "wmpins://pages/index?token", "action://"])(
  "opens nothing for %s",
  async (link) => {
    const pushModal = vi.fn<() => void>();
    expect(await act({ action: link, pushModal, params: { context } })).toBe(false);
    expect(pushModal).not.toHaveBeenCalled();
  },
);

it("opens nothing if nobody is signed in, or if the shop's address can't be loaded", async () => {
  const showToast = vi.fn<(msg: string) => void>();
  const open = (action: string, params: LinkParams) => act({ action, pushModal: () => {}, showToast, params });
  // `adviserRoute` refuses with an empty message here, and `act` shows no toast for that.
  expect(await open("action://market/list", {})).toBe(false);
  expect(showToast).not.toHaveBeenCalled();
  vi.spyOn(api, "empsso").mockResolvedValue({ success: false, msg: "服务繁忙" });
  expect(await open("action://smallgift/detail", { context })).toBe(false);
  expect(showToast.mock.calls).toEqual([["服务繁忙"]]);
});

it("selects a tab if possible, and opens the screen of a tab that the enterprise doesn't have", async () => {
  // The first four tabs include the studio at index 2 but not the college, so the college link has
  // to open a screen.
  const tabs = tabModel.tabData(context, store)[0]!.passProps.tabs.slice(0, 4);
  store.dispatch(actions.loadTabModalAction(tabModel.tabData(context, store, tabs)));
  const switchTab = vi.fn<(index: number) => void>();
  const pushModal = vi.fn<(screen: object) => void>();
  for (const tab of ["studio", "college"]) await act({ action: `action://${tab}/tab?from=home`, pushModal, switchTab });
  expect(switchTab.mock.calls).toEqual([[2]]);
  // Without `switchTab`, even an existing tab opens as a screen.
  await act({ action: "action://studio/tab", pushModal });
  expect(pushModal.mock.calls).toEqual([
    [{ screen: screenName.COLLEGE_COLLEGE, props: {} }],
    [{ screen: screenName.STUDIO_STUDIO, props: {} }],
  ]);
});

it("finds the enterprise's own pages by the name of their base address", async () => {
  expect(await addressOf("{insH5}/insurance")).toBe("https://own.example:8443/insurance");
  expect(await addressOf("/share/card")).toBe("https://own.example/share/card");
  // `toString` is inherited and not a configured address, so the braces stay in the text.
  expect(await addressOf("{toString}/x")).toBe("https://own.example{toString}/x");
});

it("adds the adviser's data only to the enterprise's own pages, and changes nothing else", async () => {
  const picture = encodeURIComponent(encodeURIComponent(user.pictureUrl!));
  // Empty parameters are filled, such as `kro=` with 2, while `entId=9` keeps its value. The
  // picture's address is escaped twice. The `token=` after the "#" stays empty here, whereas the
  // next case has its query behind the "#" and gets it filled.
  expect(await addressOf("/p?token=&sig=ab==&x=1?y&kro=&entId=9&pictureUrl=#part?token=")).toBe(
    `https://own.example/p?token=t%26t&sig=ab==&x=1?y&kro=2&entId=9&pictureUrl=${picture}#part?token=`,
  );
  expect(await addressOf("https://own.example/#/page?outId=")).toBe("https://own.example/#/page?outId=fa7");
  // The query starts at the first "?", so the inner `token=` is part of the value of `url` and
  // stays as it is.
  expect(await addressOf("/redirect?url=https://other.example/p?token=&outId=")).toBe(
    "https://own.example/redirect?url=https://other.example/p?token=&outId=fa7",
  );
  expect(await addressOf("/p?token=", {})).toBe("https://own.example/p?token=");
  // The second address differs from the enterprise's own only in its port.
  for (const other of ["https://other.example/p?token=", "https://own.example:81/p?token="]) expect(await addressOf(other)).toBe(other);
  env.aliyun.cdn = "https://own.example/oss/tavix";
  // "%6f" is an escaped "o" and "..%2f" an escaped "../".
  const escaped = ["//%6fss/tavix/1.html", "/a/..%2foss/tavix/1.html", "/oss/tavix/..%2fa/1.html"];
  for (const path of ["/oss/tavix/html/1.html", ...escaped, "/share/assistant"])
    expect(await addressOf(`${path}?token=`)).toBe(`https://own.example${path}?token=`);
  expect(await addressOf("@evil.example/x?token=")).toBe("https://own.example@evil.example/x?token=");
  buildConfig.trustedHosts = ["other.example", "localhost:9000"];
  // The listed host gets the data over https but not over http, as the check below shows, while
  // the listed localhost gets it over http.
  for (const trusted of ["https://other.example", "http://localhost:9000"])
    expect(await addressOf(`${trusted}/p?outId=`)).toBe(`${trusted}/p?outId=fa7`);
  expect(await addressOf("http://other.example/p?outId=")).toBe("http://other.example/p?outId=");
  buildConfig.trustedHosts = [];
});

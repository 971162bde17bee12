/*
 * Checks what the insurance page and the app say to each other. The table test passes messages
 * straight to the functions in `pageTargets`, without rendering anything. The other tests render
 * the screen through `open`, which puts a fake page in the frame's window. From there they work in
 * both directions: window events carry what the page reports, while two mocks collect the messages
 * and addresses that the app sends to it.
 */
import { act, fireEvent, screen as dom } from "@testing-library/react";
import { createRef } from "react";
import { expect, it, vi } from "vitest";
import { env, screenName } from "@/common";
import { finishShareTask } from "@/storage/shareTasks";
import { adviser, renderAsync, signIn } from "@tests/support/screens";
import { InsuranceHelper } from "./InsuranceHelper";
import { pageTargets } from "./pageTargets";

const site = "https://ins.example";
const context = { user: adviser, token: "t" };
const poster = { id: 200001, uri: `${site}/poster.svg` };

// A row without a screen expects that nothing opens. The type "2" works like a number, because the
// lists are looked up by `String(type)`. "constructor" exists on every plain object, but only by
// inheritance, so the `Object.hasOwn` check turns it down.
it.each<[name: keyof typeof pageTargets, sent: object, screen?: string, props?: object]>([
  ["loadMore", { type: 0 }, screenName.DISCOVERY_CONTENT_LIST, { ...context, isInsuranceEntry: true }],
  ["loadMore", { type: 1 }, screenName.LEADS_POSTER_INSURANCE_LIST],
  ["loadMore", { type: "2" }, screenName.LEADS_HELPER_WX_INSURANCE_LIST],
  ["loadMore", { type: 3 }],
  ["loadMore", { type: "constructor" }],
  [
    "onInfoClick",
    { item: { id: 7 } },
    screenName.DISCOVERY_CONTENT_DETAIL,
    { ...context, param: { value: 7, subscribeCategory: "保险" }, type: 2 },
  ],
  ["onInfoClick", {}],
  ["onPosterClick", { item: { ...poster, navigator: {} } }, screenName.LEADS_POSTER_PRODUCE, { data: poster, isInsuranceEntry: true }],
  ["onPosterClick", { item: { ...poster, uri: "javascript:alert(1)" } }],
])("opens a screen for the page's message %s %j", (name, sent, screen, props) => {
  // `screen && …` is undefined for the rows without a screen. `toEqual` ignores undefined
  // properties, so rows with a screen but no props match as well.
  expect(pageTargets[name]({ ...sent }, context)).toEqual(screen && { screen, props });
});

/** Opens the helper with a fake page. `onMessage` receives the app's messages, and `goTo` the addresses that the app opens in the page. */
async function open() {
  // Hides the error that the frame prints in tests, where it can't load anything.
  vi.spyOn(process.stderr, "write").mockReturnValue(true);
  // Must come before the rendering, because the screen copies this value into its `site` field
  // when it is created.
  env.kro = { ...env.kro, insH5: site };
  await signIn(context.user);
  const helper = createRef<InsuranceHelper>();
  await renderAsync(<InsuranceHelper ref={helper} uri={`${site}/insurance?token=t`} />);
  const frame = dom.getByTitle<HTMLIFrameElement>("网页内容");
  const onMessage = vi.fn<(message: object) => void>();
  const goTo = vi.fn<(address: string) => void>();
  // The app sends its messages as JSON text. Parsing them here lets the tests compare plain
  // objects.
  const page = { postMessage: (text: string) => onMessage(JSON.parse(text)), location: { replace: goTo } };
  // `contentWindow` has only a getter, so an assignment wouldn't replace it. An own property on
  // the element hides the getter.
  Object.defineProperty(frame, "contentWindow", { value: page });
  return { helper: helper.current!, frame, page, onMessage, goTo };
}

it("goes back within its site when the back key is pressed, and closes on the first page", async () => {
  const { helper, frame, page, goTo } = await open();
  // Only records the call, so that the screen stays open for the rest of the test.
  const close = vi.spyOn(helper, "back").mockReturnValue();
  // Reports a new address, as the page does after a tap on a link. Such a tap also focuses the frame.
  const arriveAt = (path: string) => {
    frame.focus();
    const data = JSON.stringify({ type: "address", data: { url: site + path } });
    return act(async () => void window.dispatchEvent(Object.assign(new Event("message"), { data, origin: site, source: page })));
  };
  // Two addresses are needed, so that the first press has an earlier one to return to.
  for (const path of ["/insurance", "/insurance/rules"]) await arriveAt(path);
  helper.onNavigatorEvent({ id: "backPress" });
  expect([goTo.mock.calls, close.mock.calls]).toEqual([[[`${site}/insurance`]], []]);
  // The fake page doesn't navigate when `goTo` is called, so the arrival is reported by hand. Now
  // no earlier page is left, and the next press closes the screen.
  await arriveAt("/insurance");
  helper.onNavigatorEvent({ id: "backPress" });
  expect(close).toHaveBeenCalledOnce();
});

it("sends the completed tasks to its page when that has loaded, and after each share", async () => {
  const { frame, onMessage } = await open();
  fireEvent.load(frame);
  const none = { isShareInfo: null, isSharePoster: null, isShareWxCircleHelper: null };
  await vi.waitFor(() => expect(onMessage.mock.lastCall).toEqual([{ event: "store", data: none }]));
  // No second load event is fired. The new message comes from the listener that the screen adds in
  // `componentDidMount`, which calls `onLoadEnd` again.
  await finishShareTask("moments");
  const done = { isFinished: true, finishedTime: expect.any(String) };
  await vi.waitFor(() => expect(onMessage.mock.lastCall).toEqual([{ event: "store", data: { ...none, isShareWxCircleHelper: done } }]));
});

import "../integration/setup";
import { expect, it } from "vitest";
import { goOnline, openScreen, scrollToEnd, visibleText } from "../integration/app";
import { interceptRequests } from "../integration/connection";
import { scrollToTop } from "../integration/gestures";
import { front, linesOf, nameOf, pressables, pressElement } from "../integration/page";
import { resetApp } from "../integration/startApp";
import { screenNames } from "./screenNames";

/** Leaves out a screen whose retries are wrong sign-ins, because the platform requires a captcha after several of them. */
const isExcepted = (name: string) => name === "componentsExapmple_FLATLIST";

/** The limit for retries, which could otherwise continue endlessly. */
const MAX_ROUNDS = 8;

/** Makes each query fail once. */
class QueryFailures {
  /** The names of the failed calls, by the keys of their requests. */
  readonly #failed = new Map<string, string>();
  readonly #repeated = new Set<string>();

  constructor() {
    interceptRequests(({ call, names, key }) => {
      if (call.options.saves) return undefined;
      if (this.#failed.has(key)) return void this.#repeated.add(key);
      this.#failed.set(key, names.join());
      return Promise.reject(new TypeError("Failed to fetch"));
    });
  }

  get count(): number {
    return this.#failed.size;
  }

  get neverRepeated(): string[] {
    return [...this.#failed].flatMap(([key, call]) => (this.#repeated.has(key) ? [] : [call]));
  }
}

/** Returns the buttons that an adviser presses after a failure, including 确定 of an error dialog. */
const retryButtons = () =>
  pressables().filter((one) => one.textContent.includes("点击重试") || (front().matches("dialog") && nameOf(one) === "确定"));

/** Repeats all failed queries until no further one fails. */
async function recover(failures: QueryFailures): Promise<void> {
  for (let round = 0, before = -1; round < MAX_ROUNDS && (before !== failures.count || retryButtons().length > 0); round += 1) {
    before = failures.count;
    for (const button of retryButtons()) if (button.isConnected) await pressElement(button);
    await goOnline();
    if (retryButtons().length > 0 || !visibleText().includes("网络连接失败")) continue;
    // Scrolls, because a list only repeats the request for a further page when the adviser scrolls.
    await scrollToEnd();
    await scrollToTop();
  }
}

/** Returns the visible texts, without the numbers in times such as "3分钟前", which change during the test. */
const shownLines = () => linesOf(front()).map((line) => line.replace(/^\d+(?=(分钟|小时)前$)/, ""));

it.each(screenNames.filter((name) => !isExcepted(name)))("%s", async (name) => {
  await openScreen(name);
  const expected = shownLines();
  await resetApp();
  const failures = new QueryFailures();
  await openScreen(name);
  await recover(failures);
  expect(shownLines(), `never sent again: ${failures.neverRepeated.join(", ")}`).toEqual(expected);
});

import "../integration/setup";
import { fireEvent } from "@testing-library/react";
import { expect, it } from "vitest";
import type { CallName } from "@/net/catalogue";
import { replyFormOf } from "@sandbox/platform/replyForms";
import { openScreen } from "../integration/app";
import { interceptRequests } from "../integration/connection";
import { front, hidden, nameOf, pressables, pressElement } from "../integration/page";
import { settle } from "../integration/settle";
import { resetApp } from "../integration/startApp";
import { screenNames } from "./screenNames";

/** The limit for the buttons that are pressed on a screen. Long lists have a button in each row. */
const MAX_BUTTONS = 25;

/** Calls that only show or hide a module and may therefore be sent twice. */
const harmless: CallName[] = ["postOwnerConfig", "transformModuleHideState"];

const texts: Record<string, string> = { tel: "13800138000", numeric: "10", decimal: "10", email: "a@b.cn" };

/** Opens a screen and fills its empty text fields, so that it can be saved. */
async function openFilled(name: (typeof screenNames)[number]): Promise<void> {
  await resetApp();
  await openScreen(name);
  for (const field of front().querySelectorAll<HTMLInputElement>("input[inputmode], textarea")) {
    const isOpen = !field.value && !field.readOnly && !field.closest(hidden);
    if (isOpen) fireEvent.change(field, { target: { value: texts[field.inputMode] ?? "王小明" } });
  }
  await settle();
}

const buttons = () => pressables().filter((one) => one.matches("button, [role=button], [role=switch]") && !one.closest(":disabled"));

/** Prevents saves from reaching the sandbox. Returns their calls by the keys of the requests, and a function that refuses them. */
function holdSaves() {
  const sent = new Map<string, string>();
  let refuse = () => {};
  const refusal = new Promise<void>((done) => (refuse = done));
  interceptRequests(({ call, names, key }) => {
    if (!call.options.saves) return undefined;
    if (!names.some((name) => harmless.includes(name))) sent.set(key, names.join());
    return refusal.then(() => Response.json(replyFormOf(call).refusal("服务繁忙", 1)));
  });
  return { sent, refuse };
}

/** Presses a button, and confirms the dialog that may appear. */
async function pressAndConfirm(button: HTMLElement): Promise<void> {
  await pressElement(button);
  const yes = front().matches("dialog") && buttons().find((one) => /^(确定|确认)/.test(nameOf(one)));
  if (yes) await pressElement(yes);
}

/** Presses a button again before the reply arrives. Returns the calls that were sent twice. */
async function pressTwice(button: HTMLElement): Promise<string[]> {
  const name = nameOf(button);
  const { sent, refuse } = holdSaves();
  await pressAndConfirm(button);
  const first = new Set(sent.keys());
  sent.clear();
  // Finds the button by its name if React has replaced the element.
  const again = first.size > 0 && buttons().find((one) => one === button || nameOf(one) === name);
  if (again) await pressAndConfirm(again);
  refuse();
  return [...sent].flatMap(([key, call]) => (first.has(key) ? [`${name}: ${call}`] : []));
}

it.each(screenNames)("%s", async (name) => {
  await openFilled(name);
  const names = new Set(buttons().map(nameOf));
  const sentTwice: string[] = [];
  for (const buttonName of [...names].slice(0, MAX_BUTTONS)) {
    await openFilled(name);
    const button = buttons().find((one) => nameOf(one) === buttonName);
    if (button) sentTwice.push(...(await pressTwice(button)));
  }
  expect(sentTwice).toEqual([]);
});

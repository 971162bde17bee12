import { fireEvent } from "@testing-library/react";
import { vi } from "vitest";
import { showToast } from "@/screen/services/showToast";
import { runLongTimers, skipTime } from "./clock";
import { settle } from "./settle";

/** How long to look for an element. It may appear late, because `settle` doesn't wait for everything, such as reading a file. */
const TIMEOUT_MS = 3000;
/** The time between two presses. The app ignores the second of two quick ones. */
const PRESS_INTERVAL_MS = 1000;

const pressable =
  "button, a, label, summary, input[type=checkbox], input[type=radio], " +
  ["button", "tab", "radio", "checkbox", "switch", "option", "menuitem", "link"].map((role) => `[role=${role}]`).join();
export const hidden = "script, style, [hidden], [inert], [aria-hidden=true], .adm-pull-to-refresh-head";

/** Returns the dialog or screen in front. Only its elements can be pressed. */
export function front(): Element {
  const dialog = [...document.querySelectorAll("dialog.native-dialog[open]")].at(-1);
  return dialog ?? document.querySelector("#frame > .layer:not([inert])") ?? document.body;
}

/** Returns the visible texts and the values of the fields below an element, one per line. */
export function linesOf(root: Element): string[] {
  const lines: string[] = [];
  const nodes = document.createTreeWalker(root, NodeFilter.SHOW_TEXT | NodeFilter.SHOW_ELEMENT, (node) =>
    node instanceof Element && node.matches(hidden) ? NodeFilter.FILTER_REJECT : NodeFilter.FILTER_ACCEPT,
  );
  for (let node = nodes.nextNode(); node; node = nodes.nextNode()) {
    if (node instanceof Element) {
      if (node.matches("[aria-checked=true], :checked:not(option)")) lines.push("✓");
      else if (node.matches("input, textarea")) lines.push((node as HTMLInputElement).value);
      continue;
    }
    // The value of a text area is already in the list.
    if (node.parentNode instanceof HTMLTextAreaElement) continue;
    // One element can have several text nodes, such as "共", "3" and "条".
    const isContinued = node.previousSibling?.nodeType === Node.TEXT_NODE;
    lines.push((isContinued ? lines.pop()! : "") + node.nodeValue);
  }
  return lines.map((line) => line.trim()).filter(Boolean);
}

/** Returns the message above all screens, such as "保存成功". It remains until the next press, or until `passTime` ends its timer. */
export const messageText = (): string => document.querySelector("body > output")?.textContent ?? "";

/** Returns the texts of the screen or dialog in front, and the message, one per line. */
export const visibleText = (): string => [...linesOf(front()), messageText()].join("\n").trim();

interface Choice {
  /** A text near the element, for example in the same row. */
  near?: string;
}

/** Presses the first element with this name or text, and waits until the app is idle. */
export async function press(name: string | RegExp, { near }: Choice = {}): Promise<void> {
  const target = await find(`press ${quote(name)}`, () => {
    const all = pressables();
    const named = all.filter((element) => matches(nameOf(element), name));
    const found = innermost(named.length > 0 ? named : all.filter((element) => linesOf(element).some((line) => matches(line, name))));
    return near === undefined ? found[0] : nearest(found, near);
  });
  await pressElement(target);
}

/** Leaves out elements that contain another match, such as a label around a button with the same text. */
const innermost = (elements: HTMLElement[]) => elements.filter((one) => !elements.some((other) => other !== one && one.contains(other)));

/** Returns all elements that can be pressed in the dialog or screen in front. */
export const pressables = (): HTMLElement[] =>
  [...front().querySelectorAll<HTMLElement>(pressable)].filter((element) => !element.closest(hidden));

/** Selects ticks that contradict the state of their row. The functions of this file only read the state. */
const wrongTick = ["checked", "pressed"]
  .flatMap((state) => [`[aria-${state}=true] img[src*="/uncheck."]`, `[aria-${state}=false] img[src*="/check."]`])
  .join();

export async function pressElement(target: HTMLElement): Promise<void> {
  (document.activeElement as HTMLElement | null)?.blur();
  showToast("", 0);
  skipTime(PRESS_INTERVAL_MS);
  target.click();
  await settle();
  if (front().querySelector(wrongTick)) throw new Error(`A row shows the wrong tick:\n${visibleText()}`);
}

/** Replaces the text of the field with this name or placeholder. */
export async function fill(name: string | RegExp, value: string): Promise<void> {
  const field = await find(`fill ${quote(name)}`, () =>
    [...front().querySelectorAll<HTMLInputElement>("input, textarea")].find(
      (element) => !element.closest(hidden) && (matches(nameOf(element), name) || matches(element.placeholder, name)),
    ),
  );
  field.focus();
  fireEvent.change(field, { target: { value } });
  await settle();
}

/** Advances the clock, and runs the timers that are due by then, such as those that hide messages or end requests. */
export async function passTime(milliseconds: number): Promise<void> {
  await runLongTimers(milliseconds);
  await settle();
}

async function find<Found>(task: string, look: () => Found | undefined): Promise<Found> {
  const fail = () => {
    throw new Error(`Nothing to ${task} in front:\n${visibleText()}`);
  };
  return vi.waitFor(() => look() ?? fail(), { timeout: TIMEOUT_MS, interval: 20 });
}

const quote = (name: string | RegExp) => (typeof name === "string" ? `"${name}"` : String(name));

const matches = (text: string, name: string | RegExp) => (typeof name === "string" ? text === name : name.test(text));

export function nameOf(element: Element): string {
  const label = element.getAttribute("aria-label");
  if (label !== null) return label.trim();
  const others = element.getAttribute("aria-labelledby")?.split(" ") ?? [];
  const labels = [...others.map((id) => document.getElementById(id)), ...((element as HTMLInputElement).labels ?? [])];
  const source = labels.find(Boolean) ?? element;
  return source.textContent.trim();
}

/** Returns the element that is closest to the text in the document's tree. */
function nearest(elements: HTMLElement[], text: string): HTMLElement | undefined {
  const distances = elements.map((element) => ({ element, distance: distanceTo(element, text) }));
  return distances.toSorted((a, b) => a.distance - b.distance).find(({ distance }) => distance < Infinity)?.element;
}

function distanceTo(element: Element, text: string): number {
  let distance = 0;
  for (let around: Element | null = element; around; around = around.parentElement) {
    if (around.textContent.includes(text)) return distance;
    distance += 1;
  }
  return Infinity;
}

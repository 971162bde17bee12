/*
 * Tests the navigation commands as pure functions from one state to the next, without rendering.
 * Each test applies steps to `home` through `after` and compares what `layers` would draw, from
 * bottom to top. A transition ends only when a test calls `settle`, so the states in the middle of
 * one can be checked, too.
 */
import { describe, expect, it } from "vitest";
import { screenName } from "@/common/screenName";
import { changes, closeDrawerIfScreenChanged } from "./changes";
import { layers } from "./layers";
import { frontScreen, nothingOpen, screenInReach } from "./navigationState";
import type { NavigationState, OpenLightBox, OpenScreen } from "./navigationState";

/**
 * All screens share one name, so the tests tell them apart by id. `root` and `stack` are
 * placeholders that the opening command replaces.
 */
const screen = (id: number, style = {}): OpenScreen => ({
  id,
  name: screenName.HOME,
  props: {},
  style,
  root: 0,
  stack: 0,
  phase: "resting",
  motion: "slide",
});
const box: OpenLightBox = { ...screen(90), backgroundColor: "", blur: false, tapBackgroundToDismiss: true };

/** Two tabs with the screens 1 and 2. A stack has the id of its first screen. */
const home = changes.settle(changes.startRoot(nothingOpen, [screen(1), screen(2)]), 1);

/**
 * Applies the steps from left to right, each to the result of the one before.
 */
const after = (start: NavigationState, ...steps: ((state: NavigationState) => NavigationState)[]) =>
  steps.reduce((state, step) => step(state), start);
const push = (stack: number, id: number) => (state: NavigationState) => changes.push(state, stack, screen(id));
const pop = (stack: number) => (state: NavigationState) => changes.pop(state, stack);
/** `opener` is the stack of the screen that opens the modal. */
const modal =
  (id: number, opener = 1) =>
  (state: NavigationState) =>
    changes.showModal(state, screen(id), opener);
/**
 * Unlike `modal`, this names no opener, so the modal starts a group of its own.
 */
const notice = (id: number) => (state: NavigationState) => changes.beginTask(state, screen(id));
const dismiss = (stack: number) => (state: NavigationState) => changes.dismissModal(state, stack);
/**
 * Ends the transition of the screen with this id, as the view does when its motion is over.
 */
const settle = (id: number) => (state: NavigationState) => changes.settle(state, id);

/**
 * Returns what is rendered, from the bottom to the top, such as "1 hidden" for a covered screen and "2 leaving" for a
 * closing one.
 */
const drawn = (state: NavigationState) =>
  layers(state).map(({ screen: { id, phase }, covered }) => `${id}${covered ? " hidden" : ""}${phase === "resting" ? "" : ` ${phase}`}`);

describe("stacks", () => {
  it("shows the screen below while a pushed one opens or closes", () => {
    const pushing = after(home, push(1, 3));
    expect(drawn(pushing)).toEqual(["1", "3 entering"]);
    const pushed = after(pushing, settle(3));
    expect(drawn(pushed)).toEqual(["1 hidden", "3"]);
    // The closing screen is still drawn, but it no longer counts as the front one.
    const popping = after(pushed, pop(1));
    expect(drawn(popping)).toEqual(["1", "3 leaving"]);
    expect(frontScreen(popping)?.id).toBe(1);
    expect(drawn(after(popping, settle(3)))).toEqual(["1"]);
  });

  it("keeps a closed screen visible until the one pushed after it covers it", () => {
    // Screen 3 hasn't settled after its pop when 4 is pushed, so it turns from "leaving" to
    // "replaced" and stays below 4. Either settling or popping 4 then removes it.
    const replacing = after(home, push(1, 3), settle(3), pop(1), push(1, 4));
    expect(drawn(replacing)).toEqual(["1", "3 replaced", "4 entering"]);
    expect(drawn(after(replacing, settle(4)))).toEqual(["1 hidden", "4"]);
    expect(drawn(after(replacing, pop(1)))).toEqual(["1", "4 leaving"]);
  });

  it("keeps a stack's first screen open after a pop", () => {
    // The first pop does nothing, because 1 is the stack's only screen. The last one finds 3
    // already leaving and must not take 1 instead.
    expect(drawn(after(home, pop(1), push(1, 3), pop(1), pop(1)))).toEqual(["1", "3 leaving"]);
  });

  it("closes all screens above the first one, with or without a transition", () => {
    // With 1, 3, 4 and 5 open, only the visible 5 moves out. 3 and 4 go at once, and `resetTo`
    // drops 1 as well.
    const deep = after(home, push(1, 3), push(1, 4), push(1, 5), settle(3), settle(4), settle(5));
    expect(drawn(changes.popToRoot(deep, 1))).toEqual(["1", "5 leaving"]);
    expect(drawn(changes.clearScreens(deep, 1))).toEqual(["1"]);
    const reset = changes.resetTo(deep, 1, screen(6));
    expect(drawn(reset)).toEqual(["5 replaced", "6 entering"]);
    expect(drawn(after(reset, settle(6)))).toEqual(["6"]);
  });

  it("opens and closes covered screens without a transition", () => {
    // Modal 7 covers the stack, so 3 vanishes at once and 4 is at rest from the start.
    expect(drawn(after(home, push(1, 3), settle(3), modal(7), settle(7), pop(1), push(1, 4)))).toEqual(["1 hidden", "4 hidden", "7"]);
  });

  it("keeps the screen below a transparent one visible", () => {
    expect(drawn(after(home, (state) => changes.push(state, 1, screen(3, { transparent: true })), settle(3)))).toEqual(["1", "3"]);
  });
});

it("shifts the covered screens aside until the pushed one closes", () => {
  // Collects the ids of the page layers that are shifted aside. `Parameters<typeof after>[1]` is
  // the type of a single step.
  const aside = (...steps: Parameters<typeof after>[1][]) =>
    layers(after(home, ...steps)).flatMap((layer) => (layer.kind === "page" && layer.aside ? layer.screen.id : []));
  expect(aside(push(1, 3))).toEqual([1]);
  expect(aside(push(1, 3), settle(3), push(1, 4))).toEqual([1, 3]);
  // 3 moves back as soon as 4 starts to leave, without waiting for it to settle.
  expect(aside(push(1, 3), settle(3), push(1, 4), settle(4), pop(1))).toEqual([1]);
  expect(aside(push(1, 3), settle(3), push(1, 4), settle(4), pop(1), pop(1))).toEqual([]);
  // Neither a modal nor a transparent screen shifts what is below it.
  expect(aside(modal(7), (state) => changes.push(state, 1, screen(3, { transparent: true })))).toEqual([]);
});

describe("modals", () => {
  // From bottom to top: 1, modal 7 with 8 pushed onto it, and modal 9.
  const twoModals = after(home, modal(7), settle(7), push(7, 8), settle(8), modal(9), settle(9));

  it("close with all their screens", () => {
    // The second `dismiss(9)` has no effect, so a repeated call doesn't close the modal below.
    expect(drawn(after(twoModals, dismiss(9), dismiss(9)))).toEqual(["1 hidden", "7 hidden", "8", "9 leaving"]);
    expect(drawn(after(twoModals, dismiss(9), settle(9), dismiss(7)))).toEqual(["1", "8 leaving"]);
    // 7 and 8 are covered by 9, so they close without a transition and 9 stays.
    expect(drawn(after(twoModals, dismiss(7)))).toEqual(["1 hidden", "9"]);
    expect(drawn(changes.dismissAllModals(twoModals, 7))).toEqual(["1", "9 leaving"]);
    // 9 closes along with 10, but the modal below has two screens, 7 and 8, and stays open. In the
    // line above, the command came from that modal itself, so it closed.
    expect(drawn(after(twoModals, modal(10), settle(10), (state) => changes.dismissAllModals(state, 10)))).toEqual([
      "1 hidden",
      "7 hidden",
      "8",
      "10 leaving",
    ]);
    // Stack 1 belongs to a tab, so there is no modal to close.
    expect(drawn(after(home, dismiss(1)))).toEqual(["1"]);
  });

  it("open below the lock, and appear when it has closed", () => {
    const covering = after(home, (state) => changes.beginTask(state, screen(7, { staysInFront: true })));
    // The modal, its pushed screen and the light box are all inserted below 7, at rest because it
    // covers them.
    const covered = after(covering, modal(8), push(8, 9), (state) => changes.showLightBox(state, box));
    expect(drawn(covered)).toEqual(["1 hidden", "8 hidden", "9 hidden", "90 hidden", "7"]);
    expect(screenInReach(covered)?.screen.id).toBe(7);
    expect(drawn(after(covered, dismiss(7)))).toEqual(["1 hidden", "8 hidden", "9", "90", "7 leaving"]);
    // The modal goes with its pushed screen and the light box, but the lock is left alone.
    expect(drawn(changes.dismissAllModals(covered, 8))).toEqual(["1 hidden", "7"]);
  });

  it("of a notification close separately from the modals below, and stay above modals that these open later", () => {
    // 9 was opened by notification 8, and both lie above modal 7, which has nothing to do with
    // them.
    const noticed = after(home, modal(7), settle(7), notice(8), settle(8), modal(9, 8), settle(9));
    // Closing goes from 9 to 8 and stops there, so 7 appears.
    expect(drawn(changes.dismissAllModals(noticed, 9))).toEqual(["1 hidden", "7", "9 leaving"]);
    expect(drawn(changes.dismissAllModals(noticed, 7))).toEqual(["1 hidden", "8 hidden", "9"]);
    // 10 is opened by 7, so it goes directly above 7 and not to the top.
    const late = after(noticed, modal(10, 7));
    expect(drawn(late)).toEqual(["1 hidden", "7 hidden", "10 hidden", "8 hidden", "9"]);
    // 8 is already closing when it opens 11. It stays as "replaced" until 11 covers it, and 10
    // shows below.
    expect(drawn(after(late, dismiss(9), settle(9), dismiss(8), modal(11, 8)))).toEqual([
      "1 hidden",
      "7 hidden",
      "10",
      "8 replaced",
      "11 entering",
    ]);
  });

  it("that have closed open a pushed screen on the front stack instead", () => {
    // Stack 7 is gone by the time of the push, so 3 gets the stack of the tab in front.
    const late = after(home, modal(7), settle(7), dismiss(7), push(7, 3));
    expect(frontScreen(late)).toMatchObject({ id: 3, stack: 1 });
  });
});

describe("the screen in reach", () => {
  const withBox = changes.showLightBox(home, box);

  it("is the light box, unless a modal has opened above it", () => {
    expect(screenInReach(withBox)).toMatchObject({ kind: "lightBox", screen: { id: 90 } });
    // A light box takes the input, but the screen below it remains the front one.
    expect(frontScreen(withBox)?.id).toBe(1);
    expect(screenInReach(after(withBox, modal(7)))).toMatchObject({ kind: "page", screen: { id: 7 } });
    expect(screenInReach(changes.dismissLightBox(withBox))).toMatchObject({ kind: "page", screen: { id: 1 } });
  });

  it("is the open drawer, also above a modal, until another screen or a light box opens", () => {
    const drawer = { screen: screen(80), width: "80%", overlayColor: "", open: false, animated: true };
    const closed = after(changes.startRoot(nothingOpen, [screen(1)], drawer), settle(1), modal(7), settle(7));
    const open = changes.moveDrawer(closed, true, true);
    expect(drawn(open)).toEqual(["1 hidden", "7", "80"]);
    expect(screenInReach(open)).toMatchObject({ kind: "drawer", screen: { id: 80 } });
    const withBoxOpen = (state: NavigationState) => changes.showLightBox(state, box);
    // A modal, a push, a dismissal and a light box each count as a change. The helper compares the
    // states before and after, as `NavigationStore.change` does.
    for (const step of [modal(9), push(7, 9), dismiss(7), withBoxOpen]) {
      expect(closeDrawerIfScreenChanged(open, step(open)).drawer?.open).toBe(false);
    }
    // The helper isn't called here, so this shows the layer order alone: the lock covers even an
    // open drawer.
    const locked = changes.beginTask(open, screen(9, { staysInFront: true }));
    expect(drawn(locked)).toEqual(["1 hidden", "7 hidden", "80 hidden", "9"]);
    expect(screenInReach(locked)).toMatchObject({ screen: { id: 9 } });
  });
});

describe("roots and tabs", () => {
  it("a new root replaces everything, but the last screen stays visible until it has faded in", () => {
    // Of 1, 3, 7 and the light box, only the front screen 7 is kept, as the background for the new
    // root.
    const next = changes.startRoot(changes.showLightBox(after(home, push(1, 3), modal(7)), box), [screen(20)]);
    expect(drawn(next)).toEqual(["7 replaced", "20 entering"]);
    expect(drawn(after(next, settle(20)))).toEqual(["20"]);
  });

  it("the first root shows at once", () => {
    // There is no earlier screen to fade from, so 1 is at rest without `settle`. Tab 2 is
    // unvisited and not drawn.
    expect(drawn(changes.startRoot(nothingOpen, [screen(1), screen(2)]))).toEqual(["1"]);
  });

  it("a tab is rendered from its first visit on, and keeps its stack", () => {
    // Indexes start at 0, so this shows the tab of screen 2. The stack of 1 and 3 stays rendered
    // but hidden.
    const elsewhere = changes.switchToTab(after(home, push(1, 3), settle(3)), 1);
    expect(drawn(elsewhere)).toEqual(["1 hidden", "3 hidden", "2"]);
    expect(drawn(changes.switchToTab(elsewhere, 0))).toEqual(["1 hidden", "3", "2 hidden"]);
    // An index without a tab returns the same state object, which `toBe` checks by identity.
    expect(changes.switchToTab(home, 7)).toBe(home);
  });
});

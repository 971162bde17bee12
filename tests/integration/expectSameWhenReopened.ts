import { expect } from "vitest";
import { navigation } from "@/navigation/navigation";
import { front, linesOf, press } from "./page";
import { settle } from "./settle";

const openTabs = () => [...front().querySelectorAll("[role=tab][aria-selected=true]")].map((tab) => tab.textContent.trim());

/** Opens the screen in front again, on the same tabs, and checks that it shows the same as before. */
export async function expectSameWhenReopened(): Promise<void> {
  const [shown, tabs] = [linesOf(front()), openTabs()];
  const { name, props } = navigation.frontScreen()!;
  navigation.startSingleScreen({ screen: name, props });
  await settle();
  for (const tab of tabs) if (!openTabs().includes(tab)) await press(tab);
  expect(shown).toEqual(linesOf(front()));
}

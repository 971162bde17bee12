import "../integration/sandbox";
import { expect, it } from "vitest";
import { imageCache } from "@/native/pictures/imageCache";
import { withOddField } from "./oddAnswers";
import { screenNames } from "./screenNames";
import { callsOf, tryCall } from "./trials";

// Treats all pictures as loaded, because they can't load without a browser.
imageCache.prefetch = async (address) => address !== "";

/** Leaves out the errors that the simulated page reports for each iframe. */
const isRealFault = (fault: string) => !fault.includes("Iframe page loading is disabled");

it.each(screenNames)("%s", async (name) => {
  const found = new Map<string, string[]>();
  for (const call of await callsOf(name)) {
    const { findings } = await tryCall(name, call, withOddField);
    for (const { fault, kind } of findings) {
      if (isRealFault(fault)) found.set(fault, [...(found.get(fault) ?? []), `${call}: ${kind}`]);
    }
  }
  expect(Object.fromEntries(found)).toEqual({});
});

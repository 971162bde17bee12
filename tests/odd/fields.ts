import { afterAll, expect, it, vi } from "vitest";
import { serve } from "@sandbox/serve";
import { withOddField } from "./oddAnswers";
import type { Finding } from "./trials";

/** No browser is needed to see that a field which is missing stops a screen, and thousands of them are tried in minutes. */
const page = `<!doctype html><script type="application/json" id="build-config">{}</script><div id="app"></div>`;

const sandbox = await serve({ port: 0, middleware: { page: () => page, handle: (_request, _response, next) => next() } });
afterAll(() => sandbox.close());

// The app reads its settings from the page when it loads. The sandbox shares some of its modules, so they load anew.
document.body.innerHTML = await (await fetch(sandbox.address)).text();
vi.resetModules();
const { callsOf, screens, tryCall } = await import("./trials");
// Pictures need a browser, as pages within pages do.
(await import("@/native/pictures/imageCache")).imageCache.prefetch = async (address) => address !== "";

const { SHARE, SHARES } = process.env;

const names = screens.map(({ name }) => name).filter((_, index) => index % Number(SHARES) === Number(SHARE));

const isOurs = ({ fault }: Finding) => !fault.includes("Iframe page loading is disabled");

it.each(names)("%s", async (name) => {
  const found = new Map<string, string[]>();
  for (const call of await callsOf(name)) {
    const { findings } = await tryCall(name, call, withOddField);
    for (const { fault, kind } of findings.filter(isOurs)) found.set(fault, [...(found.get(fault) ?? []), `${call}: ${kind}`]);
  }
  expect(Object.fromEntries(found)).toEqual({});
});

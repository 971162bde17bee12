import type { ErrorInfo } from "react";
import { cancelTopLayers } from "@/native/topLayers";
import { ScreenGuard } from "@/navigation/ScreenGuard";
import { openScreen, screens } from "../look/openScreen";
import { faultsInSight, isBusy } from "./faultsInSight";
import { oddBodies } from "./oddAnswers";
import { platform } from "./platform";

export interface Finding {
  fault: string;
  /** Which odd answer led to it. */
  kind: string;
}

const PAUSE_MS = 10;
/** How many times in a row there must be nothing to wait for. */
const LOOKS = 4;
/** The first time, when code may still be on its way. */
const FIRST_LOOKS = 40;
const LONGEST_MS = 2500;

/** What has gone wrong since the screen opened, and where. */
const errors = new Map<unknown, string>();
const note = (error: unknown) => void errors.set(error, error instanceof Error ? error.stack! : String(error));
window.addEventListener("error", ({ error, message }) => note(error ?? message));
window.addEventListener("unhandledrejection", ({ reason }) => note(reason));
// What a card's guard has caught.
console.error = (...said: unknown[]) => said.filter((one) => one instanceof Error).forEach(note);
// When drawing fails, the error's own stack is React's.
Object.assign(ScreenGuard.prototype, {
  componentDidCatch: (error: Error, { componentStack }: ErrorInfo) => void errors.set(error, `页面出错了: ${error.stack}${componentStack}`),
});

const pause = () => new Promise((done) => setTimeout(done, PAUSE_MS));

/** Opens a screen, waits until it has come to rest, and answers what is wrong with it. */
async function open(name: string, looks = LOOKS): Promise<Set<string>> {
  cancelTopLayers();
  errors.clear();
  openScreen(name);
  const end = performance.now() + LONGEST_MS;
  for (let quiet = 0; quiet < looks && performance.now() < end;) {
    await pause();
    quiet = platform.open > 0 || isBusy() ? 0 : quiet + 1;
  }
  return new Set([...errors.values(), ...faultsInSight()]);
}

const stored = { ...localStorage };

/** Opens it with the true answers, and lists the calls that it makes. */
export async function callsOf(name: string): Promise<string[]> {
  platform.odd = undefined;
  platform.heard.clear();
  await open(name, FIRST_LOOKS);
  usual = await open(name);
  truths = new Map(platform.heard);
  return [...truths.keys()];
}

/** Of the screen that is being tried: what is wrong with it anyway, and what its calls answer. */
let usual: Set<string>;
let truths: Map<string, Set<string>>;

/** Opens it once for each odd answer to one of its calls. */
export async function tryCall(name: string, call: string): Promise<{ made: number; findings: Finding[] }> {
  const bodies = [...truths.get(call)!].map((body) => [body, oddBodies(body)] as const);
  const kinds = new Set(bodies.flatMap(([, odd]) => [...odd.keys()]));
  const findings: Finding[] = [];
  for (const kind of kinds) {
    const odd = new Map(bodies.map(([body, others]) => [body, others.get(kind)]));
    platform.odd = { call, bodyFor: (body) => odd.get(body) ?? oddBodies(body).get(kind) ?? body };
    const faults = [...(await open(name))].filter((fault) => !usual.has(fault));
    findings.push(...faults.map((fault) => ({ fault, kind })));
    localStorage.clear();
    Object.assign(localStorage, stored);
  }
  platform.odd = undefined;
  return { made: kinds.size, findings };
}

export { screens, openScreen, platform };

import type { ErrorInfo } from "react";
import { cancelTopLayers } from "@/native/dialogs/topLayers";
import { ScreenGuard } from "@/navigation/ScreenGuard";
import { showInToastPlace } from "@/screen/services/toastPlace";
import { openScreen, screens } from "../look/openScreen";
import { faultsInSight, isBusy } from "./faultsInSight";
import { type MakeOdd, withOddPayload } from "./oddAnswers";
import { platform } from "./platform";

/** Runs in the page. Its code is loaded once, so that a screen opens in a moment, again and again. */
export { screens };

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
const TIMEOUT_MS = 5000;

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
  // Messages and dialogs outlive the screen that showed them.
  showInToastPlace("", 0);
  cancelTopLayers();
  errors.clear();
  await openScreen(name);
  const end = performance.now() + TIMEOUT_MS;
  for (let quiet = 0; quiet < looks && performance.now() < end;) {
    await pause();
    quiet = platform.open > 0 || isBusy() ? 0 : quiet + 1;
  }
  return new Set([...errors.values(), ...faultsInSight()]);
}

/** Opens it with the true answers, and lists the calls that it makes. */
export async function callsOf(name: string): Promise<string[]> {
  platform.heard.clear();
  await open(name, FIRST_LOOKS);
  return [...platform.heard.keys()];
}

/** Opens it once for each odd answer to one of its calls. Each begins with what the phone had stored before. */
export async function tryCall(
  name: string,
  call: string,
  makeOdd: MakeOdd = withOddPayload,
): Promise<{ made: number; findings: Finding[] }> {
  const stored = { ...localStorage };
  const known = new Map([...platform.heard.get(call)!].map((body) => [body, makeOdd(body)]));
  const kinds = new Set([...known.values()].flatMap((odd) => [...odd.keys()]));
  const findings: Finding[] = [];
  for (const kind of kinds) {
    platform.odd = { call, bodyFor: (body) => (known.get(body) ?? makeOdd(body)).get(kind) ?? body };
    for (const fault of await open(name)) findings.push({ fault, kind });
    localStorage.clear();
    Object.assign(localStorage, stored);
  }
  platform.odd = undefined;
  return { made: kinds.size, findings };
}

import { readFileSync } from "node:fs";
import type { BuildSettings } from "@/common/buildConfig";
import { isRecord } from "@/common/isRecord";
import { settingRules, type Rule } from "./settingRules";

interface ReadSettings {
  /** Undefined if there are faults. */
  settings?: BuildSettings;
  faults: string[];
}

export function readSettings(file: string): ReadSettings {
  let settings: unknown;
  try {
    // Removes the byte order mark, which some editors add.
    settings = JSON.parse(readFileSync(file, "utf8").replace(/^\uFEFF/, ""));
  } catch (error) {
    const isRead = error instanceof SyntaxError;
    return { faults: [`${file} ${isRead ? "isn't valid JSON" : "can't be read"}: ${(error as Error).message}`] };
  }
  const faults = [...faultsIn(settings, settingRules), ...faultsOfEdition(Object(settings) as BuildSettings)];
  if (faults.length > 0) return { faults: [`${file} has errors:`, ...faults.map((fault) => `  ${fault}`)] };
  return { settings: settings as BuildSettings, faults };
}

function* faultsOfEdition({ app, plexa }: BuildSettings): Generator<string> {
  if (app?.isPlexa === true && !plexa?.shortCode) yield "plexa.shortCode is missing, which app.isPlexa needs";
}

const isRule = (rules: object): rules is Rule => "fits" in rules;

function* faultsIn(value: unknown, rules: object, name = ""): Generator<string> {
  const isMissing = value === undefined;
  if (isRule(rules)) {
    if (isMissing && rules.isNeeded) yield `${name} is missing, and should be ${rules.kind}`;
    if (!isMissing && !rules.fits(value)) yield `${name} should be ${rules.kind}`;
  } else if (isMissing || isRecord(value)) {
    const within = (key: string) => (name ? `${name}.${key}` : key);
    for (const key of Object.keys(value ?? {})) if (!Object.hasOwn(rules, key)) yield `${within(key)} is an unknown setting`;
    for (const [key, rule] of Object.entries(rules)) yield* faultsIn(value?.[key], rule, within(key));
  } else {
    yield `${name || "the whole file"} should be a group of settings, { … }`;
  }
}

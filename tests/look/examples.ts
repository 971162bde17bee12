import { screenAreas } from "@/common/screenAreas";
import type { ScreenName } from "@/common/screenName";

/** Such as "investor.detail", or "investor.detail@nameless" for a further example of this screen. */
export type ExampleName = ScreenName | `${ScreenName}@${string}`;

/** A screen with the parameters that open it. */
export interface Example {
  name: ExampleName;
  screen: ScreenName;
  params: object;
}

type Params = object | (() => Promise<object>);

const files = import.meta.glob<Record<string, Params>>("/app/{home,screen,screens/*}/examples.ts", { eager: true, import: "examples" });
const examples: Partial<Record<ExampleName, Params>> = Object.assign({}, ...Object.values(files));

const screens = Object.values(screenAreas).flatMap((names): ScreenName[] => Object.values(names));

/** The names of all screens and of their further examples. */
export const exampleNames = screens.flatMap((screen) => [
  screen,
  ...Object.keys(examples).filter((name): name is ExampleName => name.startsWith(`${screen}@`)),
]);

/** Loads an example's parameters. Somebody must be signed in. */
export async function loadExample(name: ExampleName): Promise<Example> {
  const params = examples[name] ?? {};
  return { name, screen: name.split("@")[0] as ScreenName, params: typeof params === "function" ? await params() : params };
}

export const loadExamples = (): Promise<Example[]> => Promise.all(exampleNames.map(loadExample));

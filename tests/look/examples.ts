import { screenAreas, type ScreenArea } from "@/common/screenAreas";
import type { ScreenName } from "@/common/screenName";
import { examples as home } from "@/home/examples";
import type { ScreenExamples } from "@/navigation/ScreenExamples";
import { examples as screen } from "@/screen/examples";
import { examples as account } from "@/screens/account/examples";
import { examples as card } from "@/screens/card/examples";
import { examples as clues } from "@/screens/clues/examples";
import { examples as college } from "@/screens/college/examples";
import { examples as customers } from "@/screens/customers/examples";
import { examples as discovery } from "@/screens/discovery/examples";
import { examples as education } from "@/screens/education/examples";
import { examples as growth } from "@/screens/growth/examples";
import { examples as headline } from "@/screens/headline/examples";
import { examples as helper } from "@/screens/helper/examples";
import { examples as im } from "@/screens/im/examples";
import { examples as products } from "@/screens/products/examples";
import { examples as search } from "@/screens/search/examples";
import { examples as studio } from "@/screens/studio/examples";
import { examples as team } from "@/screens/team/examples";

/** Such as "investor.detail", or "investor.detail@nameless" for a further example of this screen. */
export type ExampleName = ScreenName | `${ScreenName}@${string}`;

/** A screen with the parameters that open it. */
export interface Example {
  name: ExampleName;
  screen: ScreenName;
  params: object;
}

/** The examples of each area. An area whose screens all open without parameters may have none. */
const areas: { [Area in ScreenArea]: ScreenExamples<Area> } = {
  home,
  olderHome: {},
  screen,
  entrance: {},
  account,
  search,
  customers,
  products,
  headline,
  card,
  helper,
  clues,
  college,
  discovery,
  studio,
  team,
  im,
  education,
  growth,
};

type Params = object | (() => Promise<object>);

const examples: Partial<Record<ExampleName, Params>> = Object.assign({}, ...Object.values(areas));

const screens = Object.values(screenAreas).flatMap((names): ScreenName[] => Object.values(names));

/** The names of all screens and of their further examples. */
export const exampleNames = screens.flatMap((first) => [
  first,
  ...Object.keys(examples).filter((name): name is ExampleName => name.startsWith(`${first}@`)),
]);

/** Loads an example's parameters. Somebody must be signed in. */
export async function loadExample(name: ExampleName): Promise<Example> {
  const params = examples[name] ?? {};
  return { name, screen: name.split("@")[0] as ScreenName, params: typeof params === "function" ? await params() : params };
}

export const loadExamples = (): Promise<Example[]> => Promise.all(exampleNames.map(loadExample));

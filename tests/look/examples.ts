import { screenAreas, type ScreenArea } from "@/common/screenAreas";
import type { ScreenName } from "@/common/screenName";
import type { ScreenEntry } from "@/navigation/defineScreens";
import { loadScreens } from "@/shell/screenTable";

/** Example parameters for a screen. */
export interface Example {
  /** The example's name, such as "investor.detail", or "investor.detail@nameless" for a further example of this screen. */
  name: string;
  screen: ScreenName;
  params: object;
}

const areas = Object.keys(screenAreas) as ScreenArea[];

async function examplesOfArea(area: ScreenArea): Promise<Example[]> {
  const entries = Object.entries(await loadScreens(area)) as [ScreenName, ScreenEntry<ScreenName>][];
  return entries.flatMap(([screen, { example, examples }]) => {
    const others = Object.entries(examples ?? {}).map(([word, params]) => [`${screen}@${word}`, params] as const);
    return [[screen, example] as const, ...others].map(([name, params]) => ({ name, screen, params }));
  });
}

export const allExamples = async (): Promise<Example[]> => (await Promise.all(areas.map(examplesOfArea))).flat();

/** Returns the example with this name. Loads only the area of its screen. */
export async function exampleOf(name: string): Promise<Example | undefined> {
  const screen = name.split("@")[0];
  const area = areas.find((one) => (Object.values(screenAreas[one]) as (string | undefined)[]).includes(screen));
  return area && (await examplesOfArea(area)).find((example) => example.name === name);
}

import type { AppEntry } from "../../engine/CardConfig";

const ALL_APPS = "action://applications/tab";

const ownEntry: AppEntry = { title: "全部应用", icon: "/home/DiamondZone/apps/apps_applications.png", action: ALL_APPS };

const layouts: Readonly<Record<string, { columns: number; rows: number }>> = {
  template1: { columns: 4, rows: 1 },
  template2: { columns: 5, rows: 1 },
  template3: { columns: 4, rows: 2 },
  template4: { columns: 5, rows: 2 },
};

export interface ArrangedApps {
  columns: number;
  /** The apps, ordered row by row. */
  cells: AppEntry[];
}

/** Returns as many apps as fit. The entry that opens the list of all apps is always the last. */
export function arrangeApps(template: string | undefined, enabled: AppEntry[]): ArrangedApps {
  const { columns, rows } = (Object.hasOwn(layouts, template ?? "") ? layouts[template!] : layouts.template4)!;
  const others = enabled.filter(({ action }) => action !== ALL_APPS);
  const all = enabled.find(({ action }) => action === ALL_APPS) ?? ownEntry;
  return { columns, cells: [...others.slice(0, columns * rows - 1), all] };
}

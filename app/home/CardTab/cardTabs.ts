import type { PageSection } from "@/store/TemplateConfig";

export interface CardTabOptions {
  section: PageSection;
  /** The space between two cards. */
  gap: number;
  /** The distance from the top of the page to the cards that overlap the profile card. `gap` is added to it. */
  innerTop: number;
  showsBackground?: true;
  /** Shows a header with the college's tools. */
  hasHeader?: true;
  showIMFloat: boolean;
}

/** The settings of the main screen's tabs that show cards. */
export const cardTabs = {
  home: { section: "home", gap: 12, innerTop: 90, showsBackground: true, showIMFloat: true },
  service: { section: "service", gap: 8, innerTop: 112, showsBackground: true, showIMFloat: true },
  studio: { section: "studio", gap: 12, innerTop: 90, showIMFloat: true },
  college: { section: "college", gap: 12, innerTop: 90, hasHeader: true, showIMFloat: false },
} satisfies Record<string, CardTabOptions>;

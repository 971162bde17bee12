import type { PageSection } from "@/store/TemplateConfig";

export interface CardTabLook {
  section: PageSection;
  /** Between two cards. */
  gap: number;
  /** How far the cards begin below the one that lies behind them, where there is one. */
  innerTop: number;
  showsBackground?: true;
  /** A title bar with the college's tools. */
  hasHeader?: true;
  showIMFloat: boolean;
}

/** What sets the main screen's tabs of cards apart. */
export const cardTabs = {
  home: { section: "home", gap: 12, innerTop: 90, showsBackground: true, showIMFloat: true },
  service: { section: "service", gap: 8, innerTop: 112, showsBackground: true, showIMFloat: true },
  studio: { section: "studio", gap: 12, innerTop: 90, showIMFloat: true },
  college: { section: "college", gap: 12, innerTop: 90, hasHeader: true, showIMFloat: false },
} satisfies Record<string, CardTabLook>;

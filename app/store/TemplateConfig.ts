/** The enterprise's description of its pages. What it lacks the app has built in. */
export interface TemplateConfig {
  constant: TemplateConstant;
  screen: Partial<Record<PageSection, TemplateScreen>> & {
    ad?: Advertisement;
    login?: { config?: LoginConfig };
  };
  tabbar?: TabbarConfig;
}

export type PageSection = "home" | "service" | "studio" | "college" | "apps";

export interface TemplateConstant {
  /** `assets` stands before every picture's path, which is joined to it as it is. */
  urlPrefix: { assets: string };
}

/** One page, as a column of cards. */
export interface TemplateScreen {
  components: TemplateComponent[];
  extra?: { backgroundImage?: BackgroundPicture };
}

export interface TemplateComponent {
  /** Names the kind of card, in whatever case. */
  name: string;
  /** The card's own settings. */
  config?: Record<string, unknown>;
}

export interface BackgroundPicture {
  uri?: string;
  /** Only their proportion counts. */
  designWidth?: number;
  designHeight?: number;
}

export interface Advertisement {
  /** Joined to the constant's `assets` as it is. */
  cover: string;
  /** How long the splash stays, in seconds. */
  duration?: number;
  action?: string;
}

export interface LoginConfig {
  /** The look of the forms before the sign-in: "template1" or "template2". */
  template?: string;
}

export interface TabbarConfig {
  iconSize?: number;
  list: TabbarEntry[];
}

export interface TabbarEntry {
  action: string;
  text: string;
  icon: string;
  selectIcon: string;
  sort: number;
  visible: boolean;
}

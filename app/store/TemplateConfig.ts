/** The enterprise's configuration of its pages. The app has built-in pages for those that are missing. */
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
  /** The paths of pictures are appended to `assets` without a separator. */
  urlPrefix: { assets: string };
}

/** One page, which is a column of cards. */
export interface TemplateScreen {
  components: TemplateComponent[];
  extra?: { backgroundImage?: BackgroundPicture };
}

export interface TemplateComponent {
  /** The kind of card, in upper or lower case. */
  name: string;
  /** The card's own settings. */
  config?: Record<string, unknown>;
}

export interface BackgroundPicture {
  uri?: string;
  /** Only the ratio of width and height matters. */
  designWidth?: number;
  designHeight?: number;
}

export interface Advertisement {
  /** The picture's path, which is appended to `assets`. */
  cover: string;
  /** The duration of the splash screen, in seconds. */
  duration?: number;
  action?: string;
}

export interface LoginConfig {
  /** The style of the sign-in forms: "template1" or "template2". */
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

import { delay } from "@/common/delay";
import type { EnterpriseInfo } from "@/common/EnterpriseInfo";
import { changeEnvDomain, env } from "@/common/env";
import { global } from "@/common/global";
import { api } from "@/net/api";
import { storage } from "@/storage/storage";

/** The enterprise's description of its pages, as the server configures it. */
export interface TemplateConfig {
  constant: { urlPrefix: { assets: string } };
  screen: {
    ad?: Advertisement;
    login?: { config?: LoginConfig };
    [section: string]: unknown;
  };
  tabbar?: TabbarConfig;
}

export interface Advertisement {
  /** Joined to the constant's `assets` as it is. */
  cover: string;
  /** How long the splash stays, in seconds. */
  duration: number;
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

/** In force until a description of the enterprise's own has been stored. */
const defaultTemplate: TemplateConfig = { constant: { urlPrefix: { assets: "" } }, screen: {} };

const storageKey = global.STORAGE_GLOBAL_BUILD_CONFIG_JSON + env.version;

/**
 * Keeps the description in force for the whole run: the one that an earlier run stored. What is
 * fetched meanwhile takes effect at the next start.
 */
export const ConfigManager = {
  config: undefined as TemplateConfig | undefined,
  enterpriseApplied: false,

  async getConfig(): Promise<TemplateConfig> {
    if (this.config) return this.config;
    const stored = await storage.get<TemplateConfig>(storageKey);
    this.config = stored ?? defaultTemplate;
    // First, so that the request for the next description already goes to the enterprise's own address.
    await this.configEnterpriseInfo();
    // Nobody waits for the next one: what the first screen needs is asked first.
    void delay(() => this.fetchConfig(), 0);
    return this.config;
  },

  async configEnterpriseInfo(): Promise<void> {
    if (!env.isPlexa || this.enterpriseApplied) return;
    const info = await storage.get<EnterpriseInfo>(global.STORAGE_GLOBAL_ENTERPRISE_INFO);
    if (!info) return;
    env.kro = changeEnvDomain(info).kro;
    this.enterpriseApplied = true;
  },

  /** Anything but a description that can be read leaves the stored one as it is. */
  async fetchConfig(): Promise<void> {
    const { success, data } = await api.passportCardConfig();
    if (!success || !data) return;
    try {
      const { value } = JSON.parse(data) as { value: string };
      await storage.save(storageKey, JSON.parse(value));
    } catch {
      // The next start asks again.
    }
  },
};

export async function loadAD(): Promise<{ constant: TemplateConfig["constant"]; ad?: Advertisement }> {
  const { constant, screen } = await ConfigManager.getConfig();
  return { constant, ad: screen.ad };
}

export async function loadLogin(): Promise<{ constant: TemplateConfig["constant"]; config?: LoginConfig }> {
  const { constant, screen } = await ConfigManager.getConfig();
  return { constant, config: screen.login?.config };
}

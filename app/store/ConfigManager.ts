import type { EnterpriseInfo } from "@/common/EnterpriseInfo";
import { changeEnvDomain, env } from "@/common/env";
import { global } from "@/common/global";
import { asRecord } from "@/common/outsideValues";
import { whenIdle } from "@/native/whenIdle";
import { api } from "@/net/api";
import { storage } from "@/storage/storage";
import { readTemplate } from "./readTemplate";
import type { Advertisement, LoginConfig, TemplateConfig, TemplateConstant } from "./TemplateConfig";

const storageKey = global.STORAGE_GLOBAL_BUILD_CONFIG_JSON + env.version;

/**
 * Manages the enterprise's page configuration. The app uses the one that an earlier start has stored, and loads a new one
 * for the next start.
 */
export const ConfigManager = {
  config: undefined as TemplateConfig | undefined,
  enterpriseApplied: false,

  async getConfig(): Promise<TemplateConfig> {
    if (this.config) return this.config;
    this.config = readTemplate(await storage.get(storageKey));
    // Must come first, so that the new configuration is requested from the enterprise's own address.
    await this.configEnterpriseInfo();
    const { baseService } = env.kro;
    // Waits, because the requests of the first screen are more urgent. If the adviser has to choose an enterprise again meanwhile,
    // the address is that of the app's own platform, whose configuration must not replace the enterprise's.
    void whenIdle().then(() => (env.kro.baseService === baseService ? this.fetchConfig() : undefined));
    return this.config;
  },

  async configEnterpriseInfo(): Promise<void> {
    if (!env.isPlexa || this.enterpriseApplied) return;
    const info = await storage.get<EnterpriseInfo>(global.STORAGE_GLOBAL_ENTERPRISE_INFO);
    if (!info) return;
    env.kro = changeEnvDomain(info).kro;
    this.enterpriseApplied = true;
  },

  /** Loads and stores the configuration for the next start. Keeps the stored one if the reply can't be read. */
  async fetchConfig(): Promise<void> {
    const { success, data } = await api.passportCardConfig();
    if (!success || !data) return;
    try {
      const { value } = JSON.parse(data) as { value: string };
      const template = asRecord(JSON.parse(value));
      if (!template) return;
      // Deletes the configurations of earlier versions, which would fill the phone's storage over time.
      await storage.deleteOthers(storageKey, global.STORAGE_GLOBAL_BUILD_CONFIG_JSON);
      // Stored unchecked, because `readTemplate` checks it whenever it is read.
      await storage.save(storageKey, template);
    } catch {
      // The next start tries again.
    }
  },
};

export async function loadAD(): Promise<{ constant: TemplateConstant; ad?: Advertisement }> {
  const { constant, screen } = await ConfigManager.getConfig();
  return { constant, ad: screen.ad };
}

export async function loadLogin(): Promise<{ constant: TemplateConstant; config?: LoginConfig }> {
  const { constant, screen } = await ConfigManager.getConfig();
  return { constant, config: screen.login?.config };
}

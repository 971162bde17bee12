/*
 * Shows the first entry of the module's content as up to two sections, posters and text, and
 * leaves out a section that has no data. Pressing a poster opens its own screen, while the text is
 * copied to the clipboard.
 */
import { screenName } from "@/common/screenName";
import { BaseTouchable } from "@/components/baseControls";
import { clipboard } from "@/native/clipboard";
import type { MarketingMaterial } from "@/net/records/ProductSection";
import { loadModuleContent } from "./loadModuleContent";
import { ModuleContent } from "./ModuleContent";
import type { ModuleProps } from "./ModuleProps";
import { PosterGrid } from "./PosterGrid";
import styles from "./MaterialModule.module.css";

/** Posters and a marketing text that the adviser can share with customers. */
export function MaterialModule(module: ModuleProps) {
  const { screen, no, templateId, productName, advisorShareConfig, showWatermark } = module;
  // The props are named one by one, so that `screen` and `moduleTypeId` don't travel along to the
  // poster's screen.
  const openPoster = (uri: string) =>
    screen.showModal(screenName.SERVICE_V2_POSTER, { uri, no, templateId, productName, advisorShareConfig, showWatermark });
  // The toast waits for the clipboard's answer, as a false result must be reported as a failure.
  const copy = async (text: string) => screen.showToast((await clipboard.setString(text)) ? "复制成功" : "复制失败");

  // The `= {}` matters for the types and for a missing first entry; a poster list may also be
  // null, hence the check before its length is read.
  return (
    <ModuleContent load={() => loadModuleContent<MarketingMaterial>(module)}>
      {([{ marketingPoster, productMarketingCopy } = {}]) => (
        <div className={styles.panel}>
          {marketingPoster && marketingPoster.length > 0 && (
            <section>
              <h3>营销海报</h3>
              <PosterGrid posters={marketingPoster} onPress={openPoster} />
            </section>
          )}
          {productMarketingCopy && (
            <section>
              <h3>
                营销文案
                <BaseTouchable className={styles.copy} onPress={() => void copy(productMarketingCopy)}>
                  复制
                </BaseTouchable>
              </h3>
              <p>{productMarketingCopy}</p>
            </section>
          )}
        </div>
      )}
    </ModuleContent>
  );
}

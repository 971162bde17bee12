import type { ModuleCode } from "@/net/records/LayoutModel";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Screen } from "@/uiKit";
import type { DetailModuleProps } from "./DetailModuleProps";
import { DetailModuleSwitch } from "./DetailModuleSwitch";
import { moduleCodeOf } from "./moduleScreens";
import styles from "./ModuleScreen.module.css";

/** The modules that are shown as a card. The others take the full width of the screen. */
const cards: readonly ModuleCode[] = ["receive", "detail", "value"];

/** Shows a single module. The name under which the screen was opened determines which one. */
export class ModuleScreen extends Screen<DetailModuleProps> {
  static override readonly screenOptions: ScreenOptions = { showWatermark: true };

  override renderBody() {
    const { no, templateId, moduleTypeId, productName, advisorShareConfig, showWatermark } = this.props;
    const module = { no, templateId, moduleTypeId, productName, advisorShareConfig, showWatermark };
    const code = moduleCodeOf(this.props.screenName);
    if (!code) return null;
    return (
      <div className={cards.includes(code) ? styles.card : undefined}>
        <DetailModuleSwitch code={code} {...module} screen={this} />
      </div>
    );
  }
}

import type { ModuleCode } from "@/net/records/LayoutModel";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Screen } from "@/uiKit";
import type { DetailModuleProps } from "./DetailModuleProps";
import { DetailModuleSwitch } from "./DetailModuleSwitch";
import { moduleCodeOf } from "./moduleScreens";
import styles from "./ModuleScreen.module.css";

/** These stand on the page as a card; the others fill its width. */
const cards: readonly ModuleCode[] = ["receive", "detail", "value"];

/** One module alone; the name that the screen was opened under tells which. */
export class ModuleScreen extends Screen<DetailModuleProps> {
  static override readonly frame: ScreenOptions = { showWatermark: true };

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

import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Base } from "../page/Base";
import { CardBox } from "../page/CardBox";
import type { LoadedPage } from "../page/loadPage";
import styles from "./Applications.module.css";

/** All functions of the app, as the enterprise has arranged them. */
export class Applications extends Base {
  static override readonly frame: ScreenOptions = { scrollEnabled: false };

  override readonly section = "apps";

  /** Shows only the column of cards. Those that other pages show above or below it are left out. */
  protected override renderContainer({ bodyComps }: LoadedPage) {
    return super.renderContainer({ bodyComps });
  }

  override renderBodyComps({ bodyComps }: LoadedPage) {
    return (
      <div className={styles.cards}>
        {bodyComps.map((Card, index) => (
          <CardBox key={index} cardStyle={{ marginBottom: 12 }}>
            <Card ref={this.cardRef} />
          </CardBox>
        ))}
      </div>
    );
  }
}

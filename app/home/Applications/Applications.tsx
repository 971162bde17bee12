import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Base } from "../page/Base";
import { CardBox } from "../page/CardBox";
import type { PageCards } from "../page/createPage";
import styles from "./Applications.module.css";

/** Shows all features of the app, as the enterprise has arranged them. */
export class Applications extends Base {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  override readonly section = "apps";

  /** Draws only `bodyComps`. Other pages also have special cards above or around them. */
  protected override renderContainer({ bodyComps }: PageCards) {
    return super.renderContainer({ bodyComps });
  }

  override renderBodyComps({ bodyComps }: PageCards) {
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

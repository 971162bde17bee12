import { Base } from "../page/Base";
import { CardBox } from "../page/CardBox";
import type { LoadedPage } from "../page/loadPage";
import styles from "./Applications.module.css";

/** All that the app offers, as the enterprise has arranged it. */
export class Applications extends Base {
  static override readonly frame = { scrollEnabled: false };

  override readonly section = "apps";

  /** There is no place but the column: cards that belong above or below it on other pages are left out. */
  protected override renderContainer({ bodyComps }: LoadedPage) {
    return super.renderContainer({ bodyComps });
  }

  override renderBodyComps({ bodyComps }: LoadedPage) {
    return (
      <div className={styles.cards}>
        {bodyComps.map((Card, index) => (
          <CardBox key={index} cardStyle={{ marginBottom: 12 }}>
            <Card ref={this.takeCard} />
          </CardBox>
        ))}
      </div>
    );
  }
}

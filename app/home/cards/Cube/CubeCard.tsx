import { track, screenName } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { Image } from "@/components/Image/Image";
import { decodeAction } from "@/links/decodeAction";
import type { CoverEntry } from "../../engine/CardConfig";
import type { CardFactory } from "../../engine/CardFactory";
import { CardFrame } from "../parts/CardFrame";
import styles from "./CubeCard.module.css";

/** The number of pictures in each layout. */
const places: Readonly<Record<string, number>> = { template1: 3, template2: 4, template3: 3, template4: 4 };

/** Up to four pictures, each with its own link. */
export const CubeCard: CardFactory = (config, page) => {
  const template = Object.hasOwn(places, config.template ?? "") ? config.template! : "template4";
  const covers = (config.covers ?? []).slice(0, places[template]);

  const press = ({ action }: CoverEntry, position: number) => {
    track.point({ config, action, position });
    page.open(action);
  };

  return function Cube() {
    if (covers.length === 0) return null;
    return (
      <CardFrame title={config.title?.text}>
        <div className={`${styles.cube} ${styles[template]}`}>
          {covers.map((cover, position) => (
            <BaseTouchable
              key={position}
              className={styles.cover}
              aria-label={coverName(cover, position)}
              onPress={() => press(cover, position)}
            >
              <Image className={styles.picture} source={{ uri: page.pictureAt(cover.cover), rounded_corners: 2 }} />
            </BaseTouchable>
          ))}
        </div>
      </CardFrame>
    );
  };
};

/** Returns the picture's name for screen readers. The configuration contains no names, so this is the title of the linked screen. */
function coverName({ action }: CoverEntry, position: number): string {
  const { screen } = decodeAction(action ?? "action://");
  return (screen && screenName.SCREEN_TITLE[screen]) || `推荐内容${position + 1}`;
}

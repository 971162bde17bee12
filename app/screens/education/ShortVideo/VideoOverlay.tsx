/*
 * Draws a loaded video record and passes taps to the caller through callbacks, without any state
 * of its own. The two buttons are there for every video, but the product needs both
 * `productVisible === true` and an id from `attachedId`. A product without a usable name gets a
 * general label instead.
 */
import { screenPictures } from "@/common/images/screenPictures";
import { asString } from "@/common/outsideValues";
import { BaseTouchable } from "@/components/baseControls";
import type { ShortVideo } from "@/net/records/ShortVideo";
import { attachedId } from "./attachedProduct";
import styles from "./VideoOverlay.module.css";

const { add, share, product } = screenPictures.shortVideo;

interface VideoOverlayProps {
  video: ShortVideo;
  onAddProduct: () => void;
  onShare: () => void;
  /**
   * Can be called only if `attachedId` finds an id, the same condition under which
   * `videoProductTarget` goes on to build a target.
   */
  onOpenProduct: () => void;
}

/** The title, product and buttons on top of the page that plays a video. Taps beside them reach the page. */
export function VideoOverlay({ video, onAddProduct, onShare, onOpenProduct }: VideoOverlayProps) {
  return (
    <div className={styles.overlay}>
      <div className={styles.actions}>
        <Action picture={add} name="添加产品" onPress={onAddProduct} />
        <Action picture={share} name="转发客户" onPress={onShare} />
      </div>
      {video.productVisible === true && attachedId(video) !== undefined && (
        <BaseTouchable className={styles.product} onPress={onOpenProduct}>
          <img src={product} alt="" />
          <span>{asString(video.productName) || "查看产品"}</span>
        </BaseTouchable>
      )}
      <p className={styles.title} data-lines={3}>
        {asString(video.title)}
      </p>
    </div>
  );
}

/**
 * The picture has an empty `alt` because the name stands beside it, and a screen reader would
 * otherwise announce the button twice.
 */
const Action = ({ picture, name, onPress }: { picture: string; name: string; onPress: () => void }) => (
  <BaseTouchable className={styles.action} onPress={onPress}>
    <img src={picture} alt="" />
    {name}
  </BaseTouchable>
);

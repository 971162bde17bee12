/*
 * Loads the path once and gives the same steps to a short summary and to a dialog with every step,
 * so opening the dialog needs no request.
 */
import { useState } from "react";
import { AnalysisBlockItem } from "@/cards/cardLibrary";
import { api, image, asArray } from "@/common";
import { BaseTouchable } from "@/components/baseControls/BaseTouchable";
import { useQuery } from "@/screen/useQuery";
import { PathDialog } from "./PathDialog";
import { PathSummary } from "./PathSummary";
import styles from "./OriginPath.module.css";

/** The people through whom the visitor came, beginning with the adviser. */
export function OriginPath({ wechatInfoId }: { wechatInfoId: string }) {
  const { isPending, data } = useQuery(() => api.getInvestorDetailPath({ wechatInfoId }));
  const [isOpen, setOpen] = useState(false);
  const steps = asArray(data);
  // A failed query has no steps either, so an error hides the block instead of showing a message.
  // While loading, the block stays with its title but without people or the button for more.
  if (!isPending && steps.length === 0) return null;

  const more = (
    <BaseTouchable className={styles.more} onPress={() => setOpen(true)}>
      查看更多
      <img src={image.icon.enter} alt="" />
    </BaseTouchable>
  );
  return (
    <AnalysisBlockItem title="人脉路径" titleRight={!isPending && more}>
      <PathSummary steps={steps} />
      <PathDialog isOpen={isOpen} steps={steps} onClose={() => setOpen(false)} />
    </AnalysisBlockItem>
  );
}

import { image } from "@/common/image";
import { BaseTouchable } from "@/components/baseControls/BaseTouchable";

export function BackItem({ onPress }: { onPress: () => void }) {
  return (
    <BaseTouchable aria-label="返回" style={{ display: "flex", alignItems: "center", width: 44, height: 44 }} onPress={onPress}>
      <img src={image.icon.backWite} alt="" width={20} height={20} />
    </BaseTouchable>
  );
}

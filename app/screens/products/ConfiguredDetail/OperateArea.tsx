/*
 * Turns the layout's operations into a carousel of picture buttons, in the order given. A press
 * hands the whole record back to the parent, which decides what to open.
 */
import { BaseTouchable } from "@/components/baseControls";
import type { LayoutModel } from "@/net/records/LayoutModel";
import { Image } from "@/uiKit";
import { OperateCarousel } from "./OperateCarousel";
import styles from "./OperateArea.module.css";

interface Props {
  operations: readonly LayoutModel[];
  onPress: (operation: LayoutModel) => void;
}

/** Picture buttons for the modules that the enterprise shows above the tabs. */
export function OperateArea({ operations, onPress }: Props) {
  // Without operations there is no carousel at all, so the header keeps no empty space for it.
  if (operations.length === 0) return null;
  return (
    <OperateCarousel>
      {operations.map((operation) => (
        <BaseTouchable key={operation.id} className={styles.operation} aria-label={operation.modelName} onPress={() => onPress(operation)}>
          <Image source={{ uri: operation.icon }} className={styles.picture} />
        </BaseTouchable>
      ))}
    </OperateCarousel>
  );
}

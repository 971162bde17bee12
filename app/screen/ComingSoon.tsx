import type { ComponentType } from "react";
import { image } from "@/common/image";
import type { ScreenProps } from "@/navigation/ScreenProps";
import { Placeholder } from "./Placeholder";

interface UnbuiltScreen {
  // A screen that is not built yet is opened with whatever its openers already pass.
  // oxlint-disable-next-line typescript/no-explicit-any
  component: ComponentType<ScreenProps & any>;
  // oxlint-disable-next-line typescript/no-explicit-any
  example: any;
  comingSoon: true;
}

/** Stands in the screen table for a screen that is not built yet. */
export function comingSoon(example: object = {}): UnbuiltScreen {
  return { component: ComingSoon, example, comingSoon: true };
}

/** What the adviser sees of a screen that is not built yet: its title, the way back and a word of comfort. */
class ComingSoon extends Placeholder<{ backToRoot?: boolean }> {
  /** Some are opened above a form that has been sent: nobody is to return to it. */
  override back(): void {
    if (this.props.backToRoot) this.backToRoot();
    else super.back();
  }

  override renderBody() {
    return this.renderEmpty({ source: image.blank.product, title: "敬请期待" });
  }
}

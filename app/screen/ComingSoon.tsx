import type { ComponentType } from "react";
import { screenName } from "@/common/screenName";
import type { ScreenProps } from "@/navigation/ScreenProps";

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
function ComingSoon({ navigator, title, screenName: name }: ScreenProps) {
  return (
    <main>
      <header>
        <button type="button" aria-label="返回" onClick={() => navigator?.pop()} />
        <h1>{title ?? (name && screenName.SCREEN_TITLE[name])}</h1>
      </header>
      <p>敬请期待</p>
    </main>
  );
}

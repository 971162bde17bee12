import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { comingSoon } from "@/screen/ComingSoon";
import { Example } from "./Example/Example";
import { FlatListExample } from "./FlatListExample/FlatListExample";

export const kitScreens = defineScreens({
  [screenName.EDITOR]: comingSoon(),
  [screenName.EXAMPLE]: { component: Example, example: {} },
  [screenName.EXAMPLE_FLATLIST]: { component: FlatListExample, example: {} },
  [screenName.EXAMPLE_VIDEO]: comingSoon(),
});

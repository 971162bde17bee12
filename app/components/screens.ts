import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { comingSoon } from "@/screen/ComingSoon";
import { Editor, type EditorParams } from "./Editor/Editor";
import { Example } from "./Example/Example";
import { FlatListExample } from "./FlatListExample/FlatListExample";

declare module "@/navigation/ScreenParams" {
  interface ScreenParams {
    [screenName.EDITOR]: EditorParams;
  }
}

export const kitScreens = defineScreens({
  [screenName.EDITOR]: {
    component: Editor,
    example: { title: "邮箱", value: "zhouyaqin@tavix.example", placeholder: "输入邮箱", valid: { type: "email", nullable: false }, style: { name: "邮箱" }, onChangeValue: () => {} },
  },
  [screenName.EXAMPLE]: { component: Example, example: {} },
  [screenName.EXAMPLE_FLATLIST]: { component: FlatListExample, example: {} },
  [screenName.EXAMPLE_VIDEO]: comingSoon(),
});

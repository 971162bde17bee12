import { image, theme } from "@/common";
import type { NavigatorStyle } from "@/navigation/Navigator";
import { Header } from "@/uiKit";
import type { FormTemplate } from "./formTemplate";

/** The status bar of the screens before the sign-in. It is white like their header. */
export const whiteStatusBar: NavigatorStyle = { statusBarColor: "#fff", statusBarTextColorScheme: "dark" };

const titleStyle = { color: theme.color.main };

interface FormHeaderProps {
  template: FormTemplate;
  title?: string;
  onBack: () => void;
}

/** The header of a form before the sign-in, with a back button. */
export function FormHeader({ template, title, onBack }: FormHeaderProps) {
  const leftIcon = template === "template1" ? image.login.back_blue : image.icon.backBlack;
  return <Header title={title} titleStyle={titleStyle} leftIcon={leftIcon} onPressLeft={onBack} />;
}

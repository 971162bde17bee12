import { unstableSetRender } from "antd-mobile";
import { createRoot } from "react-dom/client";
import "./antd.css";

/** Lets `Toast.show`, `Dialog.show` and the like draw: by themselves they know only older ways. */
unstableSetRender((element, container) => {
  const root = createRoot(container);
  root.render(element);
  return async () => {
    // A root can't go while it is being drawn, which is when it is asked to.
    await new Promise((resolve) => setTimeout(resolve));
    root.unmount();
  };
});

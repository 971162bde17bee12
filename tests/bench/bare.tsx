import { createRoot } from "react-dom/client";

/** What React alone takes to show a form: the yardstick for the app's start. */
createRoot(document.getElementById("app")!).render(<button type="button">登录</button>);

import { createRoot } from "react-dom/client";

/** A page with React alone, to which the app's start is compared. */
createRoot(document.getElementById("app")!).render(<button type="button">登录</button>);

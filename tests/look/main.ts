/**
 * A page that can open every screen. `?screen=investor.detail` opens one in the app. `?signIn` signs in `example.adviser`, and
 * `?signIn=` with a mobile number another adviser. `?odd` provides the functions of `npm run odd`, and `?clean` provides `cleanHtml`.
 * Without a parameter, the page provides functions for tests that open one screen after the other.
 */
const { searchParams } = new URL(location.href);
const requestedScreen = searchParams.get("screen");

// Copies the deployment's settings from the app's own page.
const appPage = new DOMParser().parseFromString(await (await fetch("/")).text(), "text/html");
document.getElementById("build-config")!.textContent = appPage.getElementById("build-config")!.textContent;

if (searchParams.has("signIn")) {
  await (await import("./signIn")).signIn(searchParams.get("signIn") || undefined);
  document.title = "Signed in";
} else if (searchParams.has("odd")) Object.assign(window, { trials: await import("../odd/trials") });
else if (searchParams.has("clean")) Object.assign(window, await import("@/common/cleanHtml"));
else if (requestedScreen === null) Object.assign(window, await import("./openScreen"));
else await (await import("./openInApp")).openInApp(requestedScreen);

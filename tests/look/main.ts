/**
 * The page that leads to every screen. `?screen=investor.detail` opens one in the app. `?signIn` only signs in, also
 * another adviser by their mobile number. Without either, whoever drives the page opens one after the other. `?clean`
 * only lets them clean HTML.
 */
const { searchParams } = new URL(location.href);
const wanted = searchParams.get("screen");

// The deployment's settings are in the app's own page.
const appPage = new DOMParser().parseFromString(await (await fetch("/")).text(), "text/html");
document.getElementById("build-config")!.textContent = appPage.getElementById("build-config")!.textContent;

if (searchParams.has("signIn")) {
  await (await import("./signIn")).signIn(searchParams.get("signIn") || undefined);
  document.title = "Signed in";
} else if (searchParams.has("odd")) Object.assign(window, { trials: await import("../odd/trials") });
else if (searchParams.has("clean")) Object.assign(window, await import("@/common/cleanHtml"));
else if (wanted === null) Object.assign(window, await import("./openScreen"));
else await (await import("./openInApp")).openInApp(wanted);

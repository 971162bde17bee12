/** The page that opens any screen by name. It takes the deployment's settings from the app's own page. */
const appPage = new DOMParser().parseFromString(await (await fetch("/")).text(), "text/html");
document.getElementById("build-config")!.textContent = appPage.getElementById("build-config")!.textContent;

Object.assign(window, await import("./openScreen"));

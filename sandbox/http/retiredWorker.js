// Takes the place of the worker that keeps the built app, lets go of all that was kept, and loads the open pages anew.
addEventListener("install", () => skipWaiting());

addEventListener("activate", (event) => {
  const retire = async () => {
    for (const name of await caches.keys()) await caches.delete(name);
    await registration.unregister();
    for (const page of await clients.matchAll({ type: "window" })) await page.navigate(page.url);
  };
  event.waitUntil(retire());
});

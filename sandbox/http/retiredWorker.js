// Replaces the service worker of the built app, deletes its caches and reloads the open pages.
addEventListener("install", () => skipWaiting());

addEventListener("activate", (event) => {
  const retire = async () => {
    for (const name of await caches.keys()) await caches.delete(name);
    await registration.unregister();
    for (const page of await clients.matchAll({ type: "window" })) await page.navigate(page.url);
  };
  event.waitUntil(retire());
});

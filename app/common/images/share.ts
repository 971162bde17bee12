export const share = {
  friend: new URL("../../../img/share/friend.svg", import.meta.url).href,
  network: new URL("../../../img/share/network.svg", import.meta.url).href,
  poster: new URL("../../../img/share/poster.svg", import.meta.url).href,
};

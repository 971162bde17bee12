export const background = {
  business_card: new URL("../../../img/business-card.svg", import.meta.url).href,
  waterWave: new URL("../../../img/water-wave.svg", import.meta.url).href,
};

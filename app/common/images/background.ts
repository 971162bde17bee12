/*
 * Maps the names of two backgrounds to addresses made by `picture`.
 */
import { picture } from "./picture";

export const background = {
  business_card: picture("business-card"),
  waterWave: picture("water-wave"),
};

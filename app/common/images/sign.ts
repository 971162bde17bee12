/*
 * Maps names to picture addresses in the folder `sign/`, including four numbered ones. The theme
 * has no replacements for them.
 */
import { picture } from "./picture";

export const sign = {
  signRecord1: picture("sign/sign-record-1"),
  signRecord2: picture("sign/sign-record-2"),
  signRecord3: picture("sign/sign-record-3"),
  signRecord4: picture("sign/sign-record-4"),
  investment: picture("sign/investment"),
  insurance: picture("sign/insurance"),
  affair: picture("sign/affair"),
  bank: picture("sign/bank"),
};

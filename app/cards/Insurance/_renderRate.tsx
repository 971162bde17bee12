/*
 * Turns a rates record into a rate sheet by spreading its fields as props.
 */
import type { InsuranceRates } from "@/net/records/InsuranceRates";
import { RateSheet } from "./RateSheet";

export const _renderRate = (rates: InsuranceRates) => <RateSheet {...rates} />;

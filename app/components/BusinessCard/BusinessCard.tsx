import { notBuilt } from "../notBuilt";

export const BusinessCard = notBuilt("BusinessCard");

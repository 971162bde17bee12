import { notBuilt } from "../notBuilt";

export const Input = notBuilt("Input");

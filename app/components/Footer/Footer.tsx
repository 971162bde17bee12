import { notBuilt } from "../notBuilt";

export const Footer = notBuilt("Footer");

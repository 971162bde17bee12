import { notBuilt } from "../notBuilt";

export const Course = notBuilt("Course");

import type { CardFactory } from "@/home/engine/CardFactory";

export const CourseCard: CardFactory = () => () => null;

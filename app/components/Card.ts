/** The card and the components that are drawn on cards, in one import. */
export { Button } from "./Button/Button";
export { ButtonGroup } from "./ButtonGroup/ButtonGroup";
export { Card } from "./Card/Card";
export { HolyGrail } from "./HolyGrail/HolyGrail";
export { Property } from "./Property/Property";
export { Setting } from "./Setting/Setting";
export { Text } from "./Text/Text";

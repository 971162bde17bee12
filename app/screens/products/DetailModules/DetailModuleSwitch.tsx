/*
 * Maps the code of a module to the component that renders it. The code comes as a plain string, is
 * narrowed by `isModuleCode` and then serves as the key of the table. The remaining props go to
 * the component unchanged.
 */
import type { ComponentType } from "react";
import type { ModuleCode } from "@/net/records/LayoutModel";
import { BasicInformationSection } from "./BasicInformationSection";
import { IntroductionModule } from "./IntroductionModule";
import { MaterialModule } from "./MaterialModule";
import type { ModuleProps } from "./ModuleProps";
import { isModuleCode } from "./moduleScreens";
import { NetValueModule } from "./NetValueModule";
import { ProductAttachmentSection } from "./ProductAttachmentSection";
import { ProductTrainSection } from "./ProductTrainSection";
import { RaiseAccountSection } from "./RaiseAccountSection";

/**
 * The `Record` type makes the compiler ask for an entry whenever `ModuleCode` gains a value.
 */
const bodies: Readonly<Record<ModuleCode, ComponentType<ModuleProps>>> = {
  train: ProductTrainSection,
  receive: MaterialModule,
  attach: ProductAttachmentSection,
  basic: BasicInformationSection,
  detail: IntroductionModule,
  raise: RaiseAccountSection,
  value: NetValueModule,
};

/** Shows the module with the `code` of its `LayoutModel`, or nothing if the app doesn't know it. */
export function DetailModuleSwitch({ code, ...module }: ModuleProps & { code: string }) {
  if (!isModuleCode(code)) return null;
  const Body = bodies[code];
  return <Body {...module} />;
}

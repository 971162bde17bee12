import { CascadePickerView } from "antd-mobile";
import { useState } from "react";
import { WheelSheet } from "@/components/baseControls";
import { Overlay } from "@/components/Overlay/Overlay";
import type { CustomerForm } from "@/net/records/Customer";
import { areaFields, areaOptions } from "./areas";

interface AreaPickerProps {
  isOpen: boolean;
  /** The codes of province and city, as far as they are known. */
  area: (string | null | undefined)[];
  onConfirm: (fields: CustomerForm) => void;
  onCancel: () => void;
}

export function AreaPicker({ isOpen, ...wheels }: AreaPickerProps) {
  return (
    <Overlay isOpen={isOpen} label="所在地区" onDismiss={wheels.onCancel}>
      <Wheels {...wheels} />
    </Overlay>
  );
}

/** Drawn anew for each opening, so that an area which wasn't confirmed is forgotten. */
function Wheels({ area, onConfirm, onCancel }: Omit<AreaPickerProps, "isOpen">) {
  const [codes, setCodes] = useState<(string | number | null)[]>(() => area.map((code) => code ?? null));
  return (
    <WheelSheet onCancel={onCancel} onConfirm={() => onConfirm(areaFields(codes))}>
      <CascadePickerView options={areaOptions} value={codes} onChange={setCodes} />
    </WheelSheet>
  );
}

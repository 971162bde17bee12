/*
 * Draws a list of services as buttons under an optional heading. The kind of service is left open:
 * `Row` draws the content, and the surrounding button handles the press.
 */
import type { ComponentType, CSSProperties } from "react";
import { BaseTouchable } from "@/components/baseControls";
import styles from "./ServiceSection.module.css";

interface Props<Service> {
  title?: string;
  services?: readonly (Service | null | undefined)[];
  /**
   * Must accept the same record type as `services` holds, which the shared type parameter
   * enforces.
   */
  Row: ComponentType<{ service: Service }>;
  onPress: (service: Service) => void;
  style?: CSSProperties;
}

/** Services of one kind. Draws nothing if there are none. */
export function ServiceSection<Service>({ title, services, Row, onPress, style }: Props<Service>) {
  // Covers a missing list as well as an empty one, so that no heading stands alone.
  if (!services?.length) return null;
  return (
    <section className={styles.section} style={style}>
      {title && <h2>{title}</h2>}
      {services.map(
        (service, index) =>
          service && (
            <BaseTouchable key={index} className={styles.service} onPress={() => onPress(service)}>
              <Row service={service} />
            </BaseTouchable>
          ),
      )}
    </section>
  );
}

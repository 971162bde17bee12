import { Fragment } from "react";
import { image } from "@/common";
import type { RelayStep } from "@/net/records/RelayPath";
import { RoundPicture } from "@/uiKit";
import { personAt } from "../../parts/personAt";
import styles from "./PathSummary.module.css";

/** The number of people that fit side by side. */
const MAX_PEOPLE = 4;

/** Shows a path in one row. A long path is shortened to its first and last person. */
export function PathSummary({ steps }: { steps: readonly RelayStep[] }) {
  const shown = steps.length > MAX_PEOPLE ? [steps[0]!, undefined, steps.at(-1)!] : steps;
  return (
    <ol className={styles.path}>
      {shown.map((step, index) => (
        <Fragment key={index}>
          {index > 0 && <img className={styles.arrow} src={image.leads.clueIconNext} alt="" />}
          <li>{step ? <Person step={step} /> : <img src={image.leads.originEllpsis} alt="还有其他人" />}</li>
        </Fragment>
      ))}
    </ol>
  );
}

function Person({ step }: { step: RelayStep }) {
  const { name, picture } = personAt(step);
  return (
    <>
      <RoundPicture uri={picture} size={40} />
      <span data-lines={1}>{name || "-"}</span>
    </>
  );
}

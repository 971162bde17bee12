import type { ReactNode } from "react";
import type { FormTemplate } from "./formTemplate";
import styles from "./FormPage.module.css";

interface FormPageProps {
  template?: FormTemplate;
  /** Shown in large type above the form. */
  title?: string;
  greeting?: string;
  /** Shown at the bottom of the screen, even if the form is short. */
  foot?: ReactNode;
  children: ReactNode;
}

/** The white page of a form before the sign-in. It is a `<form>`, so that phones offer to store the password. */
export function FormPage({ template, title, greeting, foot, children }: FormPageProps) {
  return (
    <form className={styles.page} data-template={template} onSubmit={(event) => event.preventDefault()}>
      {title && <h1>{title}</h1>}
      {greeting && <p className={styles.greeting}>{greeting}</p>}
      {children}
      {foot && <div className={styles.foot}>{foot}</div>}
    </form>
  );
}

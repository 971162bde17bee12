import type { ReactNode } from "react";
import type { FormTemplate } from "./formTemplate";
import styles from "./FormPage.module.css";

interface FormPageProps {
  template?: FormTemplate;
  /** Large, above the form. */
  title?: string;
  greeting?: string;
  /** Stands at the bottom of the screen, however short the form is. */
  foot?: ReactNode;
  children: ReactNode;
}

/** The white page of a form that is filled in before the sign-in. As a form, phones offer to keep its password. */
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

import { Component, type ReactNode } from "react";
import { createRoot } from "react-dom/client";
import { Provider } from "react-redux";
import { applyTheme } from "@/common/applyTheme";
import "@/components/antdTheme";
import { store } from "@/store/store";
import "@/navigation/frame.css";
import "./gallery.css";

/** Each `*.gallery.tsx` exports the states of a component by label. */
const files = import.meta.glob<{ default: Record<string, ReactNode> }>("../app/**/*.gallery.tsx", { eager: true });

const nameOf = (path: string) => path.replace(/^.*\/|\.gallery\.tsx$/g, "");

/** `?only=Setting,Card` shows only these components. */
const only = new URLSearchParams(location.search).get("only")?.split(",");

const shown = Object.entries(files).filter(([path]) => !only || only.includes(nameOf(path)));

class State extends Component<{ label: string; children: ReactNode }, { error?: Error }> {
  override state: { error?: Error } = {};
  static getDerivedStateFromError = (error: Error) => ({ error });

  override render() {
    const { error } = this.state;
    return (
      <figure>
        <figcaption>{this.props.label}</figcaption>
        <div className="state" data-screen={this.props.label}>
          {error ? <pre role="alert">{error.stack}</pre> : this.props.children}
        </div>
      </figure>
    );
  }
}

applyTheme();
createRoot(document.getElementById("gallery")!).render(
  <Provider store={store}>
    <nav>
      <a href="pictures.html">All pictures</a>
      {Object.keys(files).map((path) => (
        <a key={path} href={`?only=${nameOf(path)}`}>
          {nameOf(path)}
        </a>
      ))}
    </nav>
    {shown.map(([path, { default: states }]) => (
      <section key={path} id={nameOf(path)}>
        <h2>{nameOf(path)}</h2>
        {Object.entries(states).map(([label, state]) => (
          <State key={label} label={label}>
            {state}
          </State>
        ))}
      </section>
    ))}
  </Provider>,
);

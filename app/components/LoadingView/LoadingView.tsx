import { Component, type CSSProperties, useSyncExternalStore } from "react";
import { isSaveSlow, onSlowSavesChange } from "@/net/http";
import styles from "./LoadingView.module.css";

interface Props {
  isVisible?: boolean;
  fullScreen?: boolean;
  style?: CSSProperties;
  customStyle?: CSSProperties;
  size?: number;
  spinnerColor?: string;
}

interface State {
  isVisible: boolean;
  fullScreen: boolean;
  customStyle?: CSSProperties;
}

/** A loading indicator. In full screen it also blocks touches. */
export class LoadingView extends Component<Props, State> {
  override state: State = {
    isVisible: this.props.isVisible ?? false,
    fullScreen: this.props.fullScreen ?? false,
    customStyle: this.props.customStyle,
  };

  #hiding: ReturnType<typeof setTimeout> | undefined;

  show(fullScreen = false, customStyle?: CSSProperties): void {
    this.setState({ isVisible: true, fullScreen, customStyle });
  }

  /** Hides the view after `delay` milliseconds, even if `show` is called meanwhile. With a delay of 0, hides it immediately. */
  hide(delay = 1): void {
    const end = () => this.setState({ isVisible: false });
    if (delay > 0) this.#hiding = setTimeout(end, delay);
    else end();
  }

  isShow(): boolean {
    return this.state.isVisible;
  }

  override componentWillUnmount() {
    clearTimeout(this.#hiding);
  }

  override render() {
    const { style, size = 32, spinnerColor = "#fff" } = this.props;
    const { isVisible, fullScreen, customStyle } = this.state;
    if (!isVisible) return null;
    return (
      <output
        className={fullScreen ? styles.fullScreen : `${styles.centred} ${styles.box}`}
        style={{ ...style, ...customStyle }}
        aria-label="加载中"
      >
        <div className={styles.box}>
          <div className={styles.dots} style={{ width: size, color: spinnerColor }}>
            <i />
            <i />
            <i />
          </div>
          <SlowSaveNote />
        </div>
      </output>
    );
  }
}

/** Explains a slow save, so that the adviser doesn't try again while the reply may still arrive. */
function SlowSaveNote() {
  return useSyncExternalStore(onSlowSavesChange, isSaveSlow) && <p className={styles.note}>网络较慢，正在确认结果</p>;
}

import { Component, type CSSProperties, useSyncExternalStore } from "react";
import { isSaveSlow, watchSlowSaves } from "@/net/http";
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

/** The box that shows that work is in progress. Over the full screen it also keeps the adviser from touching anything. */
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

  /** A `show` that comes before the delay is over doesn't keep the view. Without any delay it goes at once. */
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

/** Why it takes so long: the adviser shouldn't try again while the reply may still come. */
function SlowSaveNote() {
  return useSyncExternalStore(watchSlowSaves, isSaveSlow) && <p className={styles.note}>网络较慢，正在确认结果</p>;
}

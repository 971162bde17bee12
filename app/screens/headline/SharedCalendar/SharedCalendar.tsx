/*
 * Prepares a code for the adviser's page, shows it on the calendar in a sheet, and hands a second,
 * separate drawing of the same picture to the screen for saving or sharing. The parent starts this
 * by calling `open`. Until then nothing is drawn, and afterwards the copy stays mounted even while
 * the sheet is closed.
 */
import { Component, createRef } from "react";
import type { CalendarBlock } from "@/cards/SharePageModules/PageBlock";
import type { User } from "@/common/User";
import type { WechatTarget } from "@/components/ShareSelector/wechatTarget";
import { CurrentCode } from "@/screen/services/CurrentCode";
import { PictureCopy, type Screen } from "@/uiKit";
import { CalendarPicture } from "./CalendarPicture";
import { CalendarSheet } from "./CalendarSheet";

interface Props {
  calendar: CalendarBlock;
  /** The code on the picture opens this adviser's page. */
  adviser: User;
  /** The screen that shows the calendar. */
  screen: Pick<Screen, "startShare" | "callServer" | "onUnmount" | "withLoadingView" | "oneAtATime" | "savePicture" | "sharePicture">;
}

interface State {
  /** Missing until the sheet is opened for the first time. */
  sheet?: "open" | "closed";
}

/** A sheet that saves or shares the day's calendar as a picture. */
export class SharedCalendar extends Component<Props, State> {
  override state: State = {};

  /**
   * The arrow functions look up the screen at the time of the call. `forceUpdate` is this
   * component's own, because the code isn't part of the state and a new one wouldn't be drawn
   * otherwise.
   */
  readonly #code = new CurrentCode(
    {
      startShare: () => this.props.screen.startShare(),
      callServer: (...args) => this.props.screen.callServer(...args),
      onUnmount: (stop) => this.props.screen.onUnmount(stop),
      forceUpdate: (drawn) => this.forceUpdate(drawn),
    },
    (share) => share.adviserCode(this.props.adviser),
  );
  readonly #copy = createRef<HTMLDivElement>();

  override componentDidMount(): void {
    this.#code.preload();
  }

  open(): void {
    // Not awaited, so the sheet opens at once and shows the calendar without a code until there is
    // one.
    void this.props.screen.withLoadingView(() => this.#code.ensureFresh());
    this.setState({ sheet: "open" });
  }

  readonly #close = (): void => this.setState({ sheet: "closed" });

  readonly #share = this.props.screen.oneAtATime(async (target: WechatTarget) => {
    // Closing first doesn't remove the picture: `sheet` becomes "closed", not missing, so `#copy`
    // still points to an element.
    this.#close();
    await this.#code.settled;
    await this.props.screen.sharePicture(this.#copy.current, target);
  });

  readonly #save = this.props.screen.oneAtATime(async () => {
    await this.#code.settled;
    // The sheet stays open if saving fails, so the adviser can try again.
    if (await this.props.screen.savePicture(this.#copy.current)) this.#close();
  });

  override render() {
    const { sheet } = this.state;
    if (!sheet) return null;
    // Used in both places below, so the preview and the copy get the same calendar and code.
    const picture = <CalendarPicture calendar={this.props.calendar} code={this.#code.current?.picture} />;
    return (
      <>
        <CalendarSheet isOpen={sheet === "open"} onShare={this.#share} onSave={this.#save} onDismiss={this.#close}>
          {picture}
        </CalendarSheet>
        <PictureCopy ref={this.#copy}>{picture}</PictureCopy>
      </>
    );
  }
}

interface LoadingView {
  showLoading(): void;
  hideLoading(): void;
}

/**
 * Runs the work that a press starts, for example a request. Until it ends, the loading view is shown, and further presses
 * are ignored. Never rejects.
 */
export type Press = (work: () => Promise<unknown>) => Promise<void>;

export function createPressHandler({ showLoading, hideLoading }: LoadingView): Press {
  let isBusy = false;
  return async (work) => {
    if (isBusy) return;
    isBusy = true;
    showLoading();
    try {
      await work();
    } catch (error) {
      console.error(error);
    } finally {
      isBusy = false;
      hideLoading();
    }
  };
}

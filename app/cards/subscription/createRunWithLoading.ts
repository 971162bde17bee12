interface LoadingView {
  showLoading(): void;
  hideLoading(): void;
}

/** Shows the loading view until the work ends, and ignores further calls meanwhile. Never rejects. */
export type RunWithLoading = (work: () => Promise<unknown>) => Promise<void>;

export function createRunWithLoading({ showLoading, hideLoading }: LoadingView): RunWithLoading {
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

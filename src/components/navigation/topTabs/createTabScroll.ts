/** Distinguishes a swipe to another tab from the scrolling that a press on a tab has started. */
export const createTabScroll = () => {
  let tab = 0;
  let wayLeft = 0;
  return {
    /** To be called before scrolling to a tab that is already selected. */
    startScroll(index: number) {
      tab = index;
      wayLeft = Number.POSITIVE_INFINITY;
    },
    /** Returns the tab to select at a scroll position, which is given in pages from the left. */
    tabAt(place: number) {
      const isOnItsWay = Math.abs(place - tab) <= wayLeft;
      if (!isOnItsWay) tab = Math.round(place);
      wayLeft = Math.abs(place - tab);
      return tab;
    },
  };
};

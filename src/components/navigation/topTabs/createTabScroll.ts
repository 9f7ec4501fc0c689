/** Tells the hand that swipes to another tab from the scroll that a pressed tab has begun. */
export const createTabScroll = () => {
  let tab = 0;
  let wayLeft = 0;
  return {
    /** From here on the scroll is on its way to a tab that is shown already. */
    leadTo(index: number) {
      tab = index;
      wayLeft = Number.POSITIVE_INFINITY;
    },
    /** The tab to show when the scroll stands so many pages from the left. */
    tabAt(place: number) {
      const isOnItsWay = Math.abs(place - tab) <= wayLeft;
      if (!isOnItsWay) tab = Math.round(place);
      wayLeft = Math.abs(place - tab);
      return tab;
    },
  };
};

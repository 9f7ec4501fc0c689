export const kPanelBottomViewHorizontalDefaultPadding = 15;

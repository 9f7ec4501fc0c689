export const UNDISPLAYABLE_PICTURE = "This picture can't be shown. Please choose another one.";

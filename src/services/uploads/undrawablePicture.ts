export const UNDRAWABLE_PICTURE = "This picture can't be shown. Please choose another one.";

/** Without names the icons have room to grow. */
export const iconOnlyScale = (iconOnly: boolean) => (iconOnly ? 1.3 : 1);

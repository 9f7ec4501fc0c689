export const reloadApp = async () => location.reload();

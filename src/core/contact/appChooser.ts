import type { InstalledApp } from '../platform/otherApps';

let show: (apps: InstalledApp[]) => void = () => {};

/** The sheet that offers apps signs on here when it is drawn. */
export const setAppChooser = (chooser: typeof show) => void (show = chooser);

/** Lets the customer choose one of these apps, and opens it. */
export const chooseApp = (apps: InstalledApp[]) => show(apps);

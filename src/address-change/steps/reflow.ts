/** Some texts break their lines for one size of screen and type; without the breaks they fit any. */
export const reflow = (text: string) => text.replace(/\s+/g, ' ').trim();

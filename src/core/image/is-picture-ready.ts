/** Whether a picture can be shown at once, after a wait of so many milliseconds at the most. */
export function isPictureReady(src: string, longestWait: number): Promise<boolean> {
  const picture = new Image();
  picture.src = src;
  const decoded = picture.decode().then(
    () => true,
    () => false,
  );
  const end = new Promise<boolean>((resolve) => setTimeout(() => resolve(false), longestWait));
  return Promise.race([decoded, end]);
}

/**
 * 704 × 296, 1232 × 560, 1200 or 1648 wide and as high as the content, and 1648 × 880. The actions
 * of the last two stand at the right end.
 */
export type AppDialogSize = 'compact' | 'confirm' | 'small' | 'large' | 'wide';

const letters = new Intl.Segmenter();

export const AppDialogSizeX = {
  forText(text: string): AppDialogSize {
    return [...letters.segment(text)].length <= 400 ? 'small' : 'large';
  },
};

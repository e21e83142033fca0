/*
 * Leads the player through a tour of dialogs, one for each style and a system notice to finish.
 * The scene keeps its place in step: show sends the dialog at that place, and the response moves
 * the place and shows again. A place outside the tour ends the scene, and the end handler hides
 * the dialog.
 */
import type { ClientFeature } from '../../page/client/game.ts';

const styles = { message: 0, input: 1, list: 2, password: 3, table: 4, tableWithHeaders: 5 };

interface Dialog {
  style: keyof typeof styles;
  title: string;
  subtitle?: string;
  /**
   * Joined with line breaks into one text. In a list each line is a choice; in the tables tabs
   * part the columns, and tableWithHeaders takes its first line as the headings.
   */
  lines: string[];
  yes: string;
  /**
   * Leaves the dialog with a single button, so there is no way back from it.
   */
  isSystem?: boolean;
}

const tour: Dialog[] = [
  {
    style: 'message',
    title: 'City hall',
    subtitle: 'Office for newcomers',
    lines: [
      'Before you look for work you need {FFD24D}papers{FFFFFF}.',
      '',
      'The clerk has a few questions. It costs {84D674}nothing{FFFFFF} and takes a minute.',
    ],
    yes: 'Begin',
  },
  { style: 'input', title: 'Your home town', lines: ['Where do you come from?'], yes: 'Next' },
  {
    style: 'password',
    title: 'Bank card',
    lines: ['Choose a {FFD24D}secret code{FFFFFF} for your card. Tell it to nobody.'],
    yes: 'Save',
  },
  {
    style: 'list',
    title: 'Choose a job',
    lines: ['Courier', 'Taxi driver', 'Docker', 'Mechanic', '{FFD24D}Lifeguard', 'Miner', 'Farmer'],
    yes: 'Select',
  },
  {
    style: 'table',
    title: 'Licences',
    lines: ['Car\t{84D674}R$ 500', 'Motorbike\t{84D674}R$ 350', 'Boat\t{84D674}R$ 2 000'],
    yes: 'Apply',
  },
  {
    style: 'tableWithHeaders',
    title: 'Rooms to let',
    subtitle: 'The first week is free',
    lines: [
      'Address\tDistrict\tRooms\tRent',
      '12 Harbour Street\tOld port\t1\t{84D674}R$ 120',
      '4 Palm Avenue\tBeach\t2\t{84D674}R$ 340',
      '77 Hill Steps\tHeights\t3\t{84D674}R$ 610',
    ],
    yes: 'Rent',
  },
  {
    style: 'message',
    title: 'Notice from the server',
    lines: ['Your papers are ready. Enjoy the city!'],
    yes: 'OK',
    isSystem: true,
  },
];

export const client: ClientFeature = (game) => ({
  scenes: {
    /** Yes leads on, no leads back, the cross leaves. */
    dialog(scene) {
      let step = 0;
      function show() {
        const dialog = tour[step];
        if (!dialog) return scene.end();
        const { style, title, subtitle = '', lines, yes, isSystem } = dialog;
        // Labels first, then the response that each one gives, in the same order. The third pair,
        // an empty label with -1, is the cross. The first dialog has nothing behind it, so its
        // second button reads Later.
        const buttons = isSystem
          ? [[yes], [1]]
          : [
              [yes, step ? 'Back' : 'Later', ''],
              [1, 0, -1],
            ];
        // The spread puts labels and responses in as two separate arguments, between the text and
        // the subtitle; the page gets them by position, so the order matters.
        const texts = [title, lines.join('\n'), ...buttons, subtitle];
        game.tell('dialog:show', [`papers_${step}`, styles[style], ...texts, isSystem ? 1 : 0]);
      }
      scene.on('dialog:response', (response: number) => {
        if (response === -1) return scene.end();
        // Any response but 1 and -1 counts as a step back. Later on the first dialog makes step
        // -1, and OK on the last of the seven makes it 7; neither is in the tour, so show ends the
        // scene.
        step += response === 1 ? 1 : -1;
        scene.after(100, show);
      });
      scene.onEnd(() => game.tell('dialog:hide'));
      show();
    },
  },
});

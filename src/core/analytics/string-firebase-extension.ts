const maxNameLength = 40;
const maxValueLength = 100;

// The leading \b changes no match; it keeps the search of a long line from going quadratic.
const errorPattern = /\b(\w+(?:Exception|Error)):\s*(.+)/;

/** Cuts analytics parameters to the lengths that the analytics service takes. */
export const StringFirebaseExtension = {
  toFirebaseParamName(text: string): string {
    return text.slice(0, maxNameLength);
  },

  /** Keeps both ends of a long text; of a long error text its kind and the start of its message. */
  toFirebaseParamValue(text: string): string {
    if (text.length <= maxValueLength) return text;
    if (!/Exception|Error/.test(text)) return `${text.slice(0, 48)}...${text.slice(-48)}`;

    const [line = ''] = text.split(/\r\n|\r|\n/, 1);
    if (line.length <= maxValueLength) return line;
    const error = errorPattern.exec(line);
    const shown = error ? `${error[1]}: ${error[2]}` : line;
    const room = maxValueLength - 3;
    return shown.length <= room ? shown : `${shown.slice(0, room)}...`;
  },
};

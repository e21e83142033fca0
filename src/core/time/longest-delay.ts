/** In milliseconds. A timer that is given more fires at once. */
export const longestDelay = 2 ** 31 - 1;

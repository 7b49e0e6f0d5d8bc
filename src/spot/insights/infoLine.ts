interface InfoLine {
  /** A figure that has grown, such as "25%". */
  rise?: string;
  text: string;
}

/** Sets the figure apart with which a line of news begins, if it is good news. */
export function infoLine(info: string): InfoLine {
  const [first = '', ...others] = info.split(' ');
  // The last character is a unit, or one more digit. "-0.5" would be 0 without it.
  const isRise = /\d/.test(first) && !first.startsWith('-') && Number(first.slice(0, -1)) >= 0;
  return isRise ? { rise: first, text: others.join(' ') } : { text: info };
}

interface PercentTextOptions {
  percent: number;
  fractionDigits: number;
}

/** Cuts, never rounds: 100 shows only once service is over. */
export function getPercentText({ percent, fractionDigits }: PercentTextOptions) {
  const factor = 10 ** fractionDigits;
  return `${(Math.trunc(percent * factor) / factor).toFixed(fractionDigits)}%`;
}

// Measures the app beside something to compare it with. It judges nothing.
import { readdirSync } from 'node:fs';
import { join } from 'node:path';

export interface Row {
  name: string;
  ours: number;
  reference: number;
  unit: string;
}

const folder = join(__dirname, 'bench');

async function main() {
  const lines = [['', 'ours', 'reference', 'ratio']];
  for (const file of readdirSync(folder).filter((name) => name.endsWith('.ts'))) {
    const { rows } = (await import(join(folder, file))) as { rows: () => Promise<Row[]> };
    for (const { name, ours, reference, unit } of await rows()) {
      const show = (value: number) =>
        `${value.toLocaleString('en', { maximumSignificantDigits: 4 })} ${unit}`;
      lines.push([
        name,
        show(ours),
        show(reference),
        reference === 0
          ? '-'
          : `${(ours / reference).toLocaleString('en', { maximumSignificantDigits: 3 })}×`,
      ]);
    }
  }
  const widths = [0, 1, 2, 3].map((column) => Math.max(...lines.map((line) => line[column]?.length ?? 0)));
  for (const [name = '', ...figures] of lines) {
    const cells = figures.map((figure, index) => figure.padStart(widths[index + 1] ?? 0));
    console.log([name.padEnd(widths[0] ?? 0), ...cells].join('   '));
  }
  process.exit(0);
}

main().catch((error: unknown) => {
  console.error(error);
  process.exit(1);
});

import { createCompanyEmailCheck } from './company-email';

test.each([
  ['kim_j+a%b-c.d@bramvelt.example', true],
  ['kim.j@quendale.example', true],
  ['kim_j@quendale.example', false],
  ['kim+j@quendale.example', false],
  ['kim..j@bramvelt.example', false],
  ['kim@Bramvelt.example', false],
  ['kim@bramveltXexample', false],
  ['kim@bramvelt.example.org', false],
  ['kim@mail.bramvelt.example', false],
  ['kim@x@bramvelt.example', false],
  ['김@bramvelt.example', false],
  ['@bramvelt.example', false],
  ['kim@bramvelt.example\n', false],
  ['', false],
])('%j is of the company: %s', (email, isOurs) => {
  expect(createCompanyEmailCheck('bramvelt.example,quendale.example')(email)).toBe(isOurs);
});

test.each([undefined, '', ','])('nobody is of a company without domains (%j)', (domains) => {
  for (const email of ['', 'kim@', 'kim@undefined'])
    expect(createCompanyEmailCheck(domains)(email)).toBe(false);
});

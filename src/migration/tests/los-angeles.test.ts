/**
 * @jest-environment ./src/service-calendar/tests/zone-environment.js
 * @jest-environment-options {"zone": "America/Los_Angeles"}
 */
import { testConversion } from './conversion';

jest.mock('@/device/crash-reports', () => ({ reportMessage: jest.fn() }));

// West of Greenwich, midnight UTC still belongs to the day before, unlike in Seoul.
testConversion('America/Los_Angeles');

/**
 * @jest-environment ./src/service-calendar/tests/zone-environment.js
 * @jest-environment-options {"zone": "Asia/Seoul"}
 */
import { testConversion } from './conversion';

jest.mock('@/device/crash-reports', () => ({ reportMessage: jest.fn() }));

// The device's clock is Korean here, so dates with a zone keep their instant.
testConversion('Asia/Seoul');

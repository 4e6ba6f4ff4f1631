/**
 * @jest-environment ./src/service-calendar/tests/zone-environment.js
 * @jest-environment-options {"zone": "America/Los_Angeles"}
 */
import { testDayRules } from './day-rules';

testDayRules('America/Los_Angeles');

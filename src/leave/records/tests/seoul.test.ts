/**
 * @jest-environment ./src/service-calendar/tests/zone-environment.js
 * @jest-environment-options {"zone": "Asia/Seoul"}
 */
import { testDayRules } from './day-rules';

testDayRules('Asia/Seoul');

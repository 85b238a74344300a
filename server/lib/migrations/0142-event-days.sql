-- Noon in New Zealand's summer lies on the day before in UTC.
UPDATE event SET startDate = date(startDate, '+1 hour') || 'T12:00:00.000Z'
WHERE substr(startDate, 12, 2) = '23';

UPDATE event SET endDate = date(endDate, '+1 hour') || 'T12:00:00.000Z'
WHERE substr(endDate, 12, 2) = '23';

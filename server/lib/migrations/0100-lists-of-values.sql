-- Which values there are says the contract: a list here as well had to be widened for each new one. Only the
-- text of the schema changes, so that rows, and what refers to them, stay untouched.
PRAGMA writable_schema = ON;
UPDATE sqlite_schema SET sql = replace(sql, ' CHECK (role IN (''RIDER'', ''MECHANIC'', ''TEAM_MANAGER'', ''ADMIN''))', '');
UPDATE sqlite_schema SET sql = replace(sql, ' CHECK (status IN (''ACCEPTED'', ''REJECTED'', ''REVOKED''))', '');
UPDATE sqlite_schema SET sql = replace(sql, ' CHECK (type IN (''RIDER_TO_MECHANIC'', ''MECHANIC_TO_RIDER''))', '');
UPDATE sqlite_schema SET sql = replace(sql, ' CHECK (status IN (''PENDING'', ''ACCEPTED'', ''REJECTED'', ''CANCELLED''))', '');
UPDATE sqlite_schema SET sql = replace(sql, ' CHECK (purpose IN (''VERIFY'', ''RESET''))', '');
UPDATE sqlite_schema SET sql = replace(sql, ' CHECK (type IN (''LICENSE'', ''INSURANCE'', ''REGISTRATION''))', '');
UPDATE sqlite_schema SET sql = replace(sql, ' CHECK (trackDirection IN (''clockwise'', ''counterclockwise''))', '');
UPDATE sqlite_schema SET sql = replace(sql, ' CHECK (direction IN (''L'', ''R''))', '');
UPDATE sqlite_schema SET sql = replace(sql, ' CHECK (cornerNoteType IN (''simple'', ''advanced''))', '');
UPDATE sqlite_schema SET sql = replace(sql, ' CHECK (type IN (''practice'', ''qualifying'', ''race''))', '');
UPDATE sqlite_schema SET sql = replace(sql, ' CHECK (type IN (''Slick'', ''Wet'', ''Rain'', ''Road''))', '');
UPDATE sqlite_schema SET sql = replace(sql, ' CHECK (orientation IN (''Front'', ''Rear'', ''Universal''))', '');
UPDATE sqlite_schema SET sql = replace(sql, ' CHECK (status IN (''New'', ''Used'', ''Retired''))', '');
UPDATE sqlite_schema SET sql = replace(sql, ' CHECK (status IN (''interested'', ''booked''))', '');
UPDATE sqlite_schema SET sql = replace(sql, ' CHECK (phase IN (''preparation'', ''active'', ''completed''))', '');
UPDATE sqlite_schema SET sql = replace(sql, ' CHECK (type IN (''user_note'', ''ai_insight'', ''ai_debrief''))', '');
UPDATE sqlite_schema SET sql = replace(sql, ' CHECK (kind IN (''planned'', ''actual''))', '');
UPDATE sqlite_schema SET sql = replace(sql, ' CHECK (category IN (''before_event'', ''at_track'', ''post_event''))', '');
UPDATE sqlite_schema SET sql = replace(sql, ' CHECK (priority IN (''LOW'', ''MEDIUM'', ''HIGH'', ''URGENT''))', '');
UPDATE sqlite_schema SET sql = replace(sql, ' CHECK (
    status IN (''PENDING'', ''ACKNOWLEDGED'', ''IN_PROGRESS'', ''COMPLETED'', ''REJECTED'', ''CANCELLED'')
  )', '');
UPDATE sqlite_schema SET sql = replace(sql, ' CHECK (status IN (''INVITED'', ''ATTENDING'', ''MAYBE'', ''DECLINED''))', '');
UPDATE sqlite_schema SET sql = replace(sql, ' CHECK (
    phase IN (''PREPARATION'', ''QUALIFYING'', ''GRID_FORMATION'', ''RACE'', ''COMPLETED'')
  )', '');
UPDATE sqlite_schema SET sql = replace(sql, ' CHECK (
    phase IN (''PLANNING'', ''PRE_RACE'', ''IN_PROGRESS'', ''COMPLETED'', ''ARCHIVED'')
  )', '');
PRAGMA writable_schema = RESET;

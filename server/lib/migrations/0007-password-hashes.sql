-- hashes carry what they cost
UPDATE user SET passwordHash = '32768.8.1.' || passwordHash;

-- Until now what was typed counted for nothing beside stored laps, and was left behind when they changed.
-- From now on it counts where it says more.
UPDATE session SET numberOfLaps = 0, bestLapTime = NULL WHERE storedLaps > 0;

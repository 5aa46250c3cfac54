namespace InGame;

#pragma warning disable CS9113 // The act's run reads these; it is being written.
public sealed class ActEnemyDoubleMove(Enemy enemy, Loc oneLoc, Loc twoLoc, Loc playerNextLoc, float duration)
    : ActEnemyBase(enemy);

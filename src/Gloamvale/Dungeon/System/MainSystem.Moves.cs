namespace InGame;

/// <content>What the player does without an item window.</content>
public sealed partial class MainSystem
{
    public void ExecutePlayerMove(Dir dir, bool isAIDash, bool isStopDashAfterMove) =>
        throw new NotImplementedException();

    public void ExecutePlayerAttack() =>
        throw new NotImplementedException();

    public void ExecutePlayerSwing() =>
        throw new NotImplementedException();

    public void ExecutePlayerStepping() =>
        throw new NotImplementedException();

    public void ExecutePlayerStay() =>
        throw new NotImplementedException();

    public void ExecutePlayerSleeping() =>
        throw new NotImplementedException();

    public void ExecutePlayerShoot() =>
        throw new NotImplementedException();

    public Act CreateActPlayerShoot(DungeonItem arrowItem, ShootArrowCauseType causeType, int originalArrowItemId) =>
        throw new NotImplementedException();
}

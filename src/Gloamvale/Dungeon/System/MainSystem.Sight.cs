using System.Numerics;

namespace InGame;

/// <content>What the player sees.</content>
public sealed partial class MainSystem
{
    public void UpdateEnemyVisible(Room? room, Loc playerLoc) =>
        throw new NotImplementedException();

    public void UpdateEnemyVisible() =>
        throw new NotImplementedException();

    public bool IsVisibleFromPlayer(Loc targetLoc, Loc playerLoc) =>
        throw new NotImplementedException();

    public void UpdateFieldItemVisible() =>
        throw new NotImplementedException();

    public void UpdateFieldTrapVisible() =>
        throw new NotImplementedException();

    public bool CanSkipEnemyMoveAnimation(Loc enemyFromLoc, Loc enemyToLoc, Loc playerLoc) =>
        throw new NotImplementedException();

    public bool InScreen(Enemy enemy) =>
        throw new NotImplementedException();

    public void UpdateSpotlight(Loc loc) =>
        throw new NotImplementedException();

    public void UpdatePassageSpotlightPosition(Vector3 position) =>
        throw new NotImplementedException();

    public void UpdateMinimap() =>
        throw new NotImplementedException();

    public void RevealMinimap() =>
        throw new NotImplementedException();

    public void ForgetMinimap() =>
        throw new NotImplementedException();

    public void RevealFloorItemAll() =>
        throw new NotImplementedException();

    public void RevealFloorEnemyAll() =>
        throw new NotImplementedException();
}

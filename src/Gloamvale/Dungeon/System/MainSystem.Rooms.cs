namespace InGame;

/// <content>The player's way through rooms and passages: the first of each pair when a step starts, the second when it has ended.</content>
public sealed partial class MainSystem
{
    public void OnRoomEntering(Room room, Loc playerNextLoc, bool isRestoreFromInterruption) =>
        throw new NotImplementedException();

    public void OnRoomEntered(Room room, Loc playerLoc, bool isRestoreFromInterruption) =>
        throw new NotImplementedException();

    public void OnRoomExiting(Room room, Loc playerNextLoc) =>
        throw new NotImplementedException();

    public void OnRoomExited(Room room, Loc playerLoc) =>
        throw new NotImplementedException();

    public void OnRoomMoving(Room room, Loc playerNextLoc) =>
        throw new NotImplementedException();

    public void OnRoomMoved(Room room, Loc playerLoc) =>
        throw new NotImplementedException();

    public void OnPassageMoving(Loc playerNextLoc, bool isRestoreFromInterruption) =>
        throw new NotImplementedException();

    public void OnPassageMoved(Loc playerLoc, bool isRestoreFromInterruption) =>
        throw new NotImplementedException();
}

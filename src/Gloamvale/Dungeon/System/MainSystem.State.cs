using Pelvane.Gloamvale;
using PvCommon.Randoms;

namespace InGame;

/// <content>What acts, skills and views read of a run.</content>
public sealed partial class MainSystem
{
    public Player Player =>
        throw new NotImplementedException();

    public Floor Floor =>
        throw new NotImplementedException();

    public KeyPad KeyPad =>
        throw new NotImplementedException();

    /// <summary>The message log.</summary>
    public MessageManager Msg =>
        throw new NotImplementedException();

    public MasterGetter MasterGetter =>
        throw new NotImplementedException();

    public MasterRepository Masters =>
        throw new NotImplementedException();

    public GameSettingMasterDungeon DungeonSettingMaster =>
        throw new NotImplementedException();

    public ReplayManager ReplayManager =>
        throw new NotImplementedException();

    public bool IsReplaying =>
        throw new NotImplementedException();

    /// <summary>The only source of draws that decide the run.</summary>
    public RandomBase Random =>
        throw new NotImplementedException();

    public ItemIdentificationType DungeonItemIdentificationFlags =>
        throw new NotImplementedException();

    /// <summary>Ends when the page is left.</summary>
    public CancellationToken NavigationToken =>
        throw new NotImplementedException();

    public int FloorNumber =>
        throw new NotImplementedException();

    public int FloorTurnCount =>
        throw new NotImplementedException();

    public TimeSpan? ElapsedTime =>
        throw new NotImplementedException();

    /// <summary>The laps of the best run so far, in a time attack.</summary>
    public int[]? BestLapRecords =>
        throw new NotImplementedException();

    /// <summary>Whether the floor was drawn by hand.</summary>
    public bool IsFixedFloor =>
        throw new NotImplementedException();

    public bool IsBottomFloor =>
        throw new NotImplementedException();

    public bool IsTutorialDungeon =>
        throw new NotImplementedException();

    public bool IsPuzzleDungeon =>
        throw new NotImplementedException();

    public bool IsBossRushDungeon =>
        throw new NotImplementedException();

    public bool CanCaptureEnemyDungeon =>
        throw new NotImplementedException();

    public bool IsSuppressPopupEnemy =>
        throw new NotImplementedException();

    public bool IsPlayerBlindness =>
        throw new NotImplementedException();

    public bool IsEnemyHouseVisited =>
        throw new NotImplementedException();

    public bool IsPlayerInEnemyHouse =>
        throw new NotImplementedException();

    public bool IsActRunning =>
        throw new NotImplementedException();

    /// <summary>Whether helps are ready to be shown.</summary>
    public bool ExistsPlayHelp =>
        throw new NotImplementedException();
}

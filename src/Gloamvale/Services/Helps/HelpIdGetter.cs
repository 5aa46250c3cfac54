using System.Numerics;

namespace Pelvane.Gloamvale;

/// <summary>The helps that the program itself asks for.</summary>
public static class HelpIdGetter
{
    public const int UnidentifiedItemGot = 1;
    public const int EnemyHouseEntered = 5005;
    public const int PlayerHpAlert = 5013;
    public const int PlayerSatietyAlert = 5014;
    public const int TrapFired = 5015;
    public const int DashButtonPressed = 5016;
    public const int StartDungeonFromCheckpoint = 7100;
    public const int PlayerRevivedInTutorial = 5017;
    public const int GameOver = 5003;
    public const int GameOverInTutorial = 5002;
    public const int WitchEventInDevilFloor = 8000;
    public const int WitchEventInDevilDragonFloorFirstTime = 8001;
    public const int WitchEventInDevilDragonFloor = 8002;

    private const int FirstStatusHelpId = 3000;
    private const int FirstFixedMapTipsId = 4000;

    /// <summary>The help of a status effect.</summary>
    public static int ToHelpId(StatusType statusType) => FirstStatusHelpId + BitOperations.Log2((uint)statusType);

    /// <summary>The help of a sign on a fixed floor.</summary>
    public static int ToFixedMapTipsId(int tipsNumber) => FirstFixedMapTipsId + tipsNumber;
}

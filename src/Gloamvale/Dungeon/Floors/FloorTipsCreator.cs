/*
 * Looks up a tips master under 4000 plus the given number, so 7 asks for 4007; none found gives
 * null.
 */
namespace InGame.FloorBuilder;

public sealed class FloorTipsCreator(MasterGetter masterGetter)
{
    // Drawn floors count their tips from 0.
    private const int FirstTipsId = 4000;

    public FieldTips? CreateOrNull(int tipsIdInTiled, Loc loc) =>
        masterGetter.FindTipsMaster(FirstTipsId + tipsIdInTiled) is { } master ? new FieldTips(master, loc) : null;
}

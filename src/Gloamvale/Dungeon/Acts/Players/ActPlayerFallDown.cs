using System.Collections;

namespace InGame;

/// <summary>Who stays too long is swept to the next floor.</summary>
public sealed class ActPlayerFallDown(Player player, ActionLimitInfo actionLimitInfo) : ActPlayerBase(player)
{
    public override bool IsMoveNextFloorRequested => true;

    public override PlayerActRecord ToPlayerActRecord() => PlayerActRecord.Discard;

    protected override IEnumerator Run(MainSystem sys)
    {
        sys.Message(actionLimitInfo.Message);
        yield return new WaitForSeconds(1);
    }
}

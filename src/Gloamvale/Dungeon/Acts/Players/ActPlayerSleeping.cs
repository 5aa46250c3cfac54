using System.Collections;

namespace InGame;

/// <summary>A turn that passes in deep sleep.</summary>
public sealed class ActPlayerSleeping(Player player) : ActPlayerBase(player)
{
    public override PlayerActRecord ToPlayerActRecord() => CreateRecord(PlayerActType.Sleep);

    protected override IEnumerator Run(MainSystem sys)
    {
        sys.MessageFormat(TermDefinition.DungeonPage.ActPlayerSleepingFormat, Player.Name);
        yield return new WaitForSeconds(0.5f);
    }
}

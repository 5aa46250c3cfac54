using System.Collections;

namespace InGame;

/// <summary>The player lets a turn pass.</summary>
public sealed class ActPlayerStepping(Player player) : ActPlayerBase(player)
{
    public override PlayerActRecord ToPlayerActRecord() => CreateRecord(PlayerActType.Stepping);

    protected override IEnumerator Run(MainSystem sys)
    {
        Player.PlayStepping(Player.Dir);
        yield break;
    }
}

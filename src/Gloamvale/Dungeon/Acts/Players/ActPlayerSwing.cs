using System.Collections;

namespace InGame;

/// <summary>A blow at nobody.</summary>
public sealed class ActPlayerSwing(Player player) : ActPlayerBase(player)
{
    public override bool ShouldSaveInterruptionData => false;

    public override PlayerActRecord ToPlayerActRecord() => CreateRecord(PlayerActType.Swing);

    protected override IEnumerator Run(MainSystem sys) => ProcPlayerSwing.Run(Player, sys);
}

using System.Collections;

namespace InGame;

/// <summary>A trap that doesn't go off.</summary>
public sealed class ActPlayerMissFireTrap(Player player, FieldTrap fieldTrap) : ActPlayerTrapBase(player, fieldTrap)
{
    public override PlayerActRecord ToPlayerActRecord() => PlayerActRecord.Discard;

    protected override IEnumerator Run(MainSystem sys)
    {
        var wasVisible = FieldTrap.Visible;
        sys.MessageFormat(TermDefinition.DungeonPage.ActPlayerMissFireTrap_NotFire, MessageManager.MessageTrap(FieldTrap));
        FieldTrap.OnDiscovered(Player.IsBlindness);
        if (FieldTrap.IsSpike || FieldTrap.IsPit)
        {
            FieldTrap.PlayOff();
        }

        if (!wasVisible && FieldTrap.Visible)
        {
            sys.UpdateFieldTrapVisible();
        }

        yield break;
    }
}

using System.Collections;

namespace InGame;

/// <summary>Takes what the monster ahead has stolen, or something of its own.</summary>
public abstract class SkillCrystalStealBase(Skill? skill, SkillOwner skillOwner) : SkillCrystalBlowAndWarpBase(skill, skillOwner)
{
    protected sealed override IEnumerator StrikeEnemy(Player player, Enemy target, MainSystem sys)
    {
        var result = Steal(player, target, 100, sys);
        yield return Touch(player, target, sys);
        switch (result.Type)
        {
            case StealResultType.BaggageFull:
                sys.Message(TermDefinition.SkillCrystal.StealItemAndWarp_ItemsFull);
                break;
            case StealResultType.NoItem:
                sys.MessageFormat(TermDefinition.SkillCrystal.StealItemAndWarp_NotHaveAnythingFormat, target.Name);
                break;
            case StealResultType.Success:
                OnStolen(sys);
                Keep(player, result.Item!, target, sys);
                break;
        }
    }

    /// <summary>What the monster feels of it.</summary>
    protected abstract IEnumerator Touch(Player player, Enemy target, MainSystem sys);

    /// <summary>Comes before the message of a theft that has succeeded.</summary>
    protected virtual void OnStolen(MainSystem sys)
    {
    }

    private static void Keep(Player player, DungeonItem item, Enemy target, MainSystem sys)
    {
        sys.IdentifyIfKnown(item);
        sys.MessageFormat(TermDefinition.SkillCrystal.StealItemAndWarp_StoleFormat, target.Name, item.DisplayNameWithColor);

        // Crystals have a bag of their own, which may be full.
        if (!sys.AddPlayerItem(item))
        {
            sys.DropDiscovered(item, player.Loc);
        }
    }
}

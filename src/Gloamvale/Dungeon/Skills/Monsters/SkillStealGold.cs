/*
 * Takes gold from the target, gives it to the thief as a stolen item and lets the thief run away.
 * IsValidApply rules out a player without gold.
 */
using System.Collections;

namespace InGame;

public sealed class SkillStealGold(Skill? skill, SkillOwner skillOwner) : SkillStealBase(skill, skillOwner)
{
    private const int MostGold = 300;

    public override bool IsValidApply(Player player, Loc playerNextLoc) => player.Gold.Value > 0;

    public override IEnumerator Apply(Enemy sender, CharacterBase target, MainSystem sys)
    {
        // Of 1000 gold 300 are taken, of 120 all 120, so the rest can't become negative.
        var amount = Math.Min(MostGold, target.Gold.Value);
        target.Gold.Value -= amount;
        if (sys.MasterGetter.FindGoldItemMaster() is { } master)
        {
            sender.SetStolenItem(DungeonItemFactory.CreateWithValue(master, amount, null, sys.DungeonItemIdentificationFlags));
        }

        sys.Message(TermDefinition.DungeonPage.SkillStealGold);
        yield return RunAway(sender, sys);
    }
}

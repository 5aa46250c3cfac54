/*
 * Use and Hit both enter the inherited Run, which plays the effect and calls Cure partway through.
 * Cure then either heals as the base does or raises the maximum hit points. Use and Hit are
 * sealed, so a subclass can change only the Cure step.
 */
using System.Collections;

namespace InGame;

/// <summary>Restores hit points. A healthy player gains from a potion for good.</summary>
public class SkillCure(Skill? skill, SkillOwner skillOwner) : SkillCureBase(skill, skillOwner)
{
    // One more hit point, two or three, in percent.
    private static readonly int[] MaxHpIncrementWeights = [90, 9, 1];

    public sealed override IEnumerator Use(CharacterBase sender, MainSystem sys) => Run(sender, sys);

    public sealed override IEnumerator Hit(CharacterBase sender, CharacterBase target, MainSystem sys) => Run(target, sys);

    /// <summary>
    /// Not an iterator itself: the check and any raise happen at the call, and the returned routine
    /// holds the healing or nothing.
    /// </summary>
    protected override IEnumerator Cure(CharacterBase target, MainSystem sys)
    {
        if (!ShouldIncreaseMaxHp(target))
        {
            return base.Cure(target, sys);
        }

        var old = target.MaxHp;
        Utils.ChooseWithPercent(MaxHpIncrementWeights, sys.Random, out var index);
        // The index is one less than the points: index 0, at 90 percent, adds 1, and index 2, at 1
        // percent, adds 3.
        target.IncreaseMaxHp(index + 1);
        sys.MessageFormat(
            TermDefinition.DungeonPage.SkillMaxHpUpFormat, target.Name, MessageManager.MessageHeal(target.MaxHp - old));
        return Nothing();
    }

    /// <summary>
    /// All three must hold. The same skill from an owner that isn't a potion only heals, even at
    /// full hit points.
    /// </summary>
    private bool ShouldIncreaseMaxHp(CharacterBase target) =>
        target is Player { IsFullHp: true }
        && target.MaxHp < target.MaxHpUpperLimit
        && Owner.CauseType == CauseType.ItemPotion;
}

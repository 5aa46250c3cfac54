/*
 * Takes Value1 percent of their present HP from the enemies on the floor, side by side. Run
 * settles for each enemy, before anything plays, whether it resists; Hit then shows the effect and
 * deals the damage.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>Everybody on the floor loses a part of its health.</summary>
public sealed class SkillPercentageDamageInFloor(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override SkillDamageAttribute DamageAttributes => SkillDamageAttribute.MetalBodyDefenseBreak;

    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        yield return sys.Parallel(Run(sender, sys.ChooseEnemies(_ => true), sys));
        yield return new WaitForSeconds(0.5f);
    }

    /// <summary>One message tells of all who are hit, and a single monster's resistance is worth one too.</summary>
    private IEnumerator[] Run(CharacterBase sender, Enemy[] enemies, MainSystem sys)
    {
        // The message goes to the first enemy that doesn't resist: if A resists and B and C don't,
        // B's hit writes it.
        var isFirstHit = true;
        return Array.ConvertAll(enemies, enemy =>
        {
            if (enemy.Guard(AbilityType.NoEffectPercentageDamage, sys.Random))
            {
                return EffectPopupResist(enemy, sys, isShowLogMessage: enemies.Length == 1);
            }

            var hit = Hit(sender, enemy, isFirstHit, sys);
            isFirstHit = false;
            return hit;
        });
    }

    private IEnumerator Hit(CharacterBase sender, Enemy enemy, bool isShowLogMessage, MainSystem sys)
    {
        sys.Play(SoundEffects.EffectStatusLower);
        yield return SSEffect.Lower(enemy);
        // Rounded up, so at 25 percent an enemy with 10 HP loses 3, and one with 1 HP loses 1.
        var damage = (int)Math.Ceiling(enemy.Hp * Value1 / 100.0);
        sys.PlaySeDamage(enemy, isCritical: false);
        if (isShowLogMessage)
        {
            sys.MessageFormat(TermDefinition.DungeonPage.SkillPercentageDamageInFloorFormat, Value1);
        }

        // The percentage message takes the place of a damage message for each enemy, so that one
        // is switched off.
        yield return DamageFixed(enemy, damage, sender, sys, isShowLogMessage: false);
    }
}

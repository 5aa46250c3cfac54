/*
 * Gives arrow skills a shared Hit, which rolls the dungeon's hit probability for player arrows and
 * then shows a miss or deals damage based on Value1.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>Arrows without a bow, which can miss like others.</summary>
public abstract class SkillCrystalArrowBase(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    protected const int ArrowImageId = 4;

    protected IEnumerator Hit(Player player, CharacterBase target, MainSystem sys)
    {
        // A miss ends here, before any damage is worked out.
        if (!sys.IsFire(sys.DungeonSettingMaster.PlayerArrowHitProbability))
        {
            sys.Play(SoundEffects.PlayerArrowMiss);
            yield return EffectAnim.PopupMiss(target);
            yield break;
        }

        var damage = DamageCalculator.CalcEnemyCrystalArrowDamage(player, Value1, target, sys.Random);
        sys.PlaySeDamage(target, isCritical: false);
        yield return DamageFixed(target, damage, player, sys);
    }
}

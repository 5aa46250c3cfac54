/*
 * Collects the enemies around the user, prepares one strike for each and hands them all to RunAll.
 * A strike plays its lightning to the end and then deals its damage through DamageFixed, which
 * reads DamageAttributes to reduce it. With no enemies it ends without a sound.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>Lightning strikes everybody around. Metal is no protection against it.</summary>
public sealed class SkillDamageInRoom(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    /// <summary>
    /// Thunder lets the target's thunder reduction count. The other flag lifts the limit of 1
    /// damage on metal bodies.
    /// </summary>
    public override SkillDamageAttribute DamageAttributes =>
        SkillDamageAttribute.Thunder | SkillDamageAttribute.MetalBodyDefenseBreak;

    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        var enemies = SkillTargets.SortByPlace(SkillTargets.CollectAround(sender.Loc, sys));
        if (enemies.Length == 0)
        {
            yield break;
        }

        // Damage and visibility are settled here, in sorted order, before a strike starts, so the
        // draws don't depend on how the routines interleave.
        var strikes = Array.ConvertAll(
            enemies, enemy => DamageLightning(sys.InScreen(enemy), sender, enemy, DrawDamage(sys), sys));
        sys.Play(SoundEffects.EffectLightning);
        yield return SkillTargets.RunAll(strikes, sys);
    }

    /// <summary>Who is out of sight is struck at the same moment as the others.</summary>
    private IEnumerator DamageLightning(bool isDisplayEffect, CharacterBase sender, Enemy enemy, int damage, MainSystem sys)
    {
        // Value3 chooses only the picture: 0 the first, anything else the second. It is released
        // before the damage is dealt.
        using (var lightning = Value3 == 0 ? SSEffect.GetLightning(enemy.ActualPosition) : SSEffect.GetLightning2(enemy.ActualPosition))
        {
            lightning.SetAlpha(isDisplayEffect ? 1 : 0);
            lightning.Play();
            yield return lightning.WaitAnimation();
        }

        yield return DamageFixed(enemy, damage, sender, sys);
    }
}

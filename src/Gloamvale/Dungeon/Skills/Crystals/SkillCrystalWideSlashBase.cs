/*
 * Looks for an enemy on each front cell, prepares one blow for each enemy found and lets
 * CharacterUtils play the slash with them.
 */
using System.Collections;
using Pelvane.Gloamvale;

namespace InGame;

/// <summary>A slash over the three cells ahead.</summary>
public abstract class SkillCrystalWideSlashBase(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public float DamageFactor => Value1 / 100f;

    public int EffectType => Value2;

    public sealed override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        var player = (Player)sender;
        var targets = Array.ConvertAll(
            SkillTargets.GetFront3(player), dir => sys.FindEnemy(player.Loc.Forward(dir)));
        // A blow is null for an empty cell and for an enemy found on an earlier cell. Targets A,
        // A, null give blow, null, null, so the places still match the directions.
        var blows = targets.Select((target, i) => target is null || targets.Take(i).Contains(target)
            ? null
            : ProcPlayerDirectAttack.RunNoAttackAnimation(player, target, DamageFactor, OnHit, sys));
        yield return CharacterUtils.CrystalAttackFront3(player, [.. blows], EffectType, sys);
    }

    /// <summary>Comes before the damage.</summary>
    protected virtual void OnHit(Enemy target)
    {
    }
}
